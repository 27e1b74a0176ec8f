import { node, type Placing, type Plan } from '../../engine/plan.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { click, type Spot } from '../mechanics/acts.ts';
import { type Answer, Entry } from './Entry.ts';
import { field, key } from './keys.ts';
import pictures from './pads.svg';

/** A number that goes up and down by one, without end. */
export class NumberPad extends Entry {
  private pressed = () => {};

  /** `cleared` is what Clear goes back to. */
  constructor(private cleared = 0) {
    super();
  }

  /** `pressed` is what its two large buttons do first. */
  ask(answer: Answer, won: (spot: Spot) => void, pressed = () => {}) {
    super.ask(answer, won);
    this.pressed = pressed;
  }

  clickAdd() {
    this.step(1);
  }

  clickReduce() {
    this.step(-1);
  }

  private step(way: number) {
    if (!this.asked) return;
    click();
    this.entry = `${Number(this.entry) + way}`;
  }

  clickClear() {
    if (!this.asked) return;
    this.pressed();
    this.entry = `${this.cleared}`;
  }

  clickOK(event: TouchEvent) {
    if (this.asked) this.pressed();
    super.clickOK(event);
  }
}

/**
 * `numberPad('pad', { at: [0, -320] })`: 440 wide, 200 high. It begins with 0 unless it has another start, and Clear
 * makes it 0 unless it says otherwise.
 */
export const numberPad =
  (name: string, { start = 0, cleared, ...placing }: Placing & { start?: number; cleared?: number } = {}): Plan =>
  () =>
    node(
      name,
      { size: [440, 200], with: () => [new NumberPad(cleared)], ...placing },
      field('textLabel', `${start}`, 180, [0, 52]),
      key('sub', 'clickReduce', '－', { at: [-160, 48] }),
      key('add', 'clickAdd', '＋', { at: [160, 48] }),
      key('clear', 'clickClear', '清空', { at: [-112, -56], size: [208, 100] }, 'wipe'),
      key('ok', 'clickOK', '确定', { at: [112, -56], size: [208, 100] }, 'ok'),
    )(pictures);
