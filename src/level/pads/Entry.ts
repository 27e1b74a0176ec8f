import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Spot, theLevel, wrong } from '../mechanics/acts.ts';
import { numberIn } from './numberIn.ts';

/** What has to be entered: this text, a number however it is written, or whatever passes the test. */
export type Answer = string | number | ((entry: string) => boolean);

/** Who writes a whole sentence ends it. */
const bare = (entry: string) => entry.replace(/[\s。!.]+$/, '');

function fits(entry: string, answer: Answer) {
  if (typeof answer === 'function') return answer(entry);
  return typeof answer === 'number' ? answer === numberIn(entry) : [entry, bare(entry)].includes(answer);
}

/** A line that the player fills, and hands in with OK. It is deaf until the level asks for something, and once that is over. */
export class Entry extends Component {
  /** What wrong answers do all the same, besides being wrong. */
  others: Record<string, (spot: Spot) => void> = {};
  private asked = false;
  private answer: Answer = '';
  private won: (spot: Spot) => void = () => {};

  ask(answer: Answer, won: (spot: Spot) => void) {
    this.answer = answer;
    this.won = won;
    this.asked = true;
  }

  protected get listens() {
    return this.asked && !theLevel().gameOver;
  }

  protected get isRight() {
    return fits(this.entry, this.answer);
  }

  /** The first words below. */
  protected get line() {
    return this.node.getBelow(Label)!;
  }

  /** In plain letters: some keyboards write digits as wide as words, or a blank before them. */
  get entry() {
    return this.line.text.normalize('NFKC').trim();
  }
  set entry(text: string) {
    this.line.text = text;
  }

  clickOK(event: TouchEvent) {
    if (this.listens) this.judge(event);
  }

  /** The mark stands at the spot. */
  protected judge(spot: Spot) {
    if (this.isRight) return this.won(spot);
    const { entry } = this;
    this.missed(spot);
    this.others[entry]?.(spot);
  }

  protected missed(spot: Spot) {
    wrong(spot);
  }
}
