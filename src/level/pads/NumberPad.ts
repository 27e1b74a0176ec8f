import { click } from '../../core/AudioManager.ts';
import { isOver } from '../../engine/aim.ts';
import { methodsOf } from '../../engine/button.ts';
import { node, type Placing, type Plan } from '../../engine/plan.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { manner } from '../manners.ts';
import { stir } from '../Springs.ts';
import { Entry } from './Entry.ts';
import { field, key } from './keys.ts';
import pictures from './pads.svg';

/** Seconds after which a key that is held counts on by itself, and from then on from number to number. */
const COUNTING = { after: 0.5, every: 0.1 };

/** A number that goes up and down by one, and runs on under a finger that stays. */
export class NumberPad extends Entry {
  /** `cleared` is what Clear goes back to, `most` the number that it doesn't exceed. */
  constructor(
    private cleared = 0,
    private most = Infinity,
  ) {
    super();
  }

  onLoad() {
    this.runOn('add', 1);
    this.runOn('sub', -1);
  }

  clickAdd({ touch }: TouchEvent) {
    if (!touch.spent) this.step(1);
  }

  clickReduce({ touch }: TouchEvent) {
    if (!touch.spent) this.step(-1);
  }

  private runOn(key: string, way: number) {
    const { every, after } = COUNTING;
    const node = this.node.find(key)!;
    node.on('touchstart', ({ touch }: TouchEvent) => {
      const count = () => {
        if (!touch.down || !isOver(node, touch.location)) return this.cancel(count);
        touch.spent = true;
        this.step(way);
      };
      this.every(every, count, { first: after });
    });
  }

  private step(way: number) {
    if (!this.listens) return;
    click();
    const next = Number(this.entry) + way;
    if (next > this.most) stir(this.line.node);
    else this.entry = `${next}`;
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
