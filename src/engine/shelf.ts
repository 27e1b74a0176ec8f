import { forEachAnyway } from './anyway.ts';
import { arrive } from './arrivals.ts';

export type Answer<Thing> = (error?: Error, thing?: Thing) => void;

/** Things that are fetched once by their name and then are at hand. What failed may be asked for again. */
export class Shelf<Thing> {
  /** Those that were asked for last stand at the end. */
  private things = new Map<string, Thing>();
  private asking = new Map<string, Answer<Thing>[]>();

  constructor(public fetch: (name: string) => Promise<Thing>) {}

  at(name: string) {
    return this.things.get(name);
  }

  get names() {
    return [...this.things.keys()];
  }

  put(name: string, thing: Thing) {
    this.things.set(name, thing);
  }

  /** Keeps as many as there is room for, and of those the ones that were asked for last. Gives the others. */
  makeRoom(room: number, sizeOf: (thing: Thing) => number) {
    const dropped: Thing[] = [];
    for (const [name, thing] of [...this.things].reverse()) {
      room -= sizeOf(thing);
      if (room >= 0) continue;
      this.things.delete(name);
      dropped.push(thing);
    }
    return dropped;
  }

  /** Answers at once when the thing is at hand, else in the frame after it came. */
  ask(name: string, answer: Answer<Thing> = () => {}) {
    const thing = this.things.get(name);
    if (thing !== undefined) {
      this.things.delete(name);
      this.things.set(name, thing);
      return answer(undefined, thing);
    }
    const waiting = this.asking.get(name);
    if (waiting) return void waiting.push(answer);
    this.asking.set(name, [answer]);
    this.fetchAgain(name);
  }

  /** Whoever waits for it gets what comes first. */
  fetchAgain(name: string) {
    this.fetch(name).then(
      found => arrive(() => this.reply(name, undefined, found)),
      error => arrive(() => this.giveUp(name, error instanceof Error ? error : new Error(String(error)))),
    );
  }

  isAwaited(name: string) {
    return this.asking.has(name);
  }

  /** Somebody waits for something. */
  get isBusy() {
    return this.asking.size > 0;
  }

  giveUp(name: string, error: Error) {
    this.reply(name, error);
  }

  private reply(name: string, error?: Error, found?: Thing) {
    if (found !== undefined) this.things.set(name, found);
    const answers = this.asking.get(name) ?? [];
    this.asking.delete(name);
    forEachAnyway(answers, answer => answer(error, found));
  }
}
