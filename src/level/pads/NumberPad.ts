import { click } from '../../core/AudioManager.ts';
import { methodsOf } from '../../engine/button.ts';
import { node, type Placing, type Plan } from '../../engine/plan.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { manner } from '../manners.ts';
import { Entry } from './Entry.ts';
import { field, key } from './keys.ts';
import pictures from './pads.svg';

/** A number that goes up and down by one. */
export class NumberPad extends Entry {
  /** `cleared` is what Clear goes back to, `most` the number that it doesn't exceed. */
  constructor(
    private cleared = 0,
    private most = Infinity,
  ) {
    super();
  }

  clickAdd() {
    this.step(1);
  }

  clickReduce() {
    this.step(-1);
  }

  private step(way: number) {
    if (!this.listens) return;
    click();
    this.entry = `${Math.min(Number(this.entry) + way, this.most)}`;
  }

  clickClear() {
    if (!this.listens) return;
    manner().pad?.();
    this.entry = `${this.cleared}`;
  }

  clickOK(event: TouchEvent) {
    if (this.listens) manner().pad?.();
    super.clickOK(event);
  }
}

const its = methodsOf<NumberPad>();

interface Counting extends Placing {
  start?: number;
  cleared?: number;
  most?: number;
}

/**
 * `numberPad('pad', { at: [0, -320] })`: 440 wide, 200 high. It begins with 0 unless it has another start, and Clear
 * makes it 0 unless it says otherwise. It counts without end, or up to `most`.
 */
export const numberPad =
  (name: string, { start = 0, cleared, most, ...placing }: Counting = {}): Plan =>
  () =>
    node(
      name,
      { size: [440, 200], with: () => [new NumberPad(cleared, most)], ...placing },
      field('textLabel', `${start}`, 180, [0, 52]),
      key('sub', its.clickReduce, '－', { at: [-160, 48] }),
      key('add', its.clickAdd, '＋', { at: [160, 48] }),
      key('clear', its.clickClear, '清空', { at: [-112, -56], size: [208, 100] }, 'wipe'),
      key('ok', its.clickOK, '确定', { at: [112, -56], size: [208, 100] }, 'ok'),
    )(pictures);
