import { forEachAnyway } from './anyway.ts';

type Listener = (data: any) => void;

interface Ear {
  listener: Listener;
  once: boolean;
  /** Its place in the order in which listeners were added and touches began. */
  born: number;
  gone?: boolean;
}

let births = 0;
/** A larger number at every call: whoever holds the smaller one was there first. */
export const birth = () => ++births;

/**
 * Names, and who listens to them. Listeners run in the order in which they were added; one that is
 * added while an event is on its way does not hear it, one that is removed doesn't hear it any more.
 */
export class Emitter {
  private ears = new Map<string, Ear[]>();

  /** Gives what ends the listening. */
  on(name: string, listener: Listener, once = false) {
    const ears = this.ears.get(name) ?? [];
    if (!ears.some(ear => ear.listener === listener)) this.ears.set(name, [...ears, { listener, once, born: birth() }]);
    return () => this.off(name, listener);
  }

  once(name: string, listener: Listener) {
    this.on(name, listener, true);
  }

  /** Without a listener, all that listen to the name; without a name, all. */
  off(name?: string, listener?: Listener) {
    for (const [each, ears] of this.ears) {
      if (name !== undefined && name !== each) continue;
      for (const ear of ears) ear.gone ||= !listener || ear.listener === listener;
      this.ears.set(
        each,
        ears.filter(ear => !ear.gone),
      );
    }
  }

  /** `before` spares the listeners that were added later than that. */
  emit(name: string, data?: unknown, before = Number.POSITIVE_INFINITY) {
    forEachAnyway(this.ears.get(name) ?? [], ear => {
      if (ear.gone || ear.born > before) return;
      if (ear.once) this.off(name, ear.listener);
      ear.listener(data);
    });
  }

  hears(...names: string[]) {
    return names.some(name => this.ears.get(name)?.length);
  }
}

/** The game's notice board: screens and services that don't know each other speak here. */
export const events = new Emitter();
