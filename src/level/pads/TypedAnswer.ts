import { click } from '../../core/AudioManager.ts';
import { methodsOf } from '../../engine/button.ts';
import { editBox } from '../../engine/editBox.ts';
import { node, type Placing, type Plan } from '../../engine/plan.ts';
import type { Spot } from '../mechanics/acts.ts';
import { Entry } from './Entry.ts';
import { key, words } from './keys.ts';
import pictures from './pads.svg';

interface Writing {
  /** A wrong answer stays there; otherwise it is soon wiped away. */
  keeps?: boolean;
  /** The empty line is not judged, it only clicks. */
  waits?: boolean;
  /** It is handed in by OK alone, not by Enter. */
  deaf?: boolean;
}

/** A line to write on; its marks stand there. */
export class TypedAnswer extends Entry {
  constructor(private how: Writing = {}) {
    super();
  }

  /** Enter also puts the keyboard away, to see more: so it hands in only what is right. */
  onLoad() {
    this.line.node.on('editingReturn', () => !this.how.deaf && this.listens && this.isRight && this.judge());
  }

  protected judge() {
    if (this.how.waits && !this.entry) click();
    else super.judge(this.line.node);
  }

  protected missed(spot: Spot) {
    super.missed(spot);
    if (this.how.keeps) return;
    this.after(0.3, () => {
      this.entry = '';
    });
  }
}

const its = methodsOf<TypedAnswer>();

interface Line extends Placing, Writing {
  maxLength?: number;
  /** The line alone, without its OK; a short one has no room for a hint. */
  wide?: number;
}

const LONG = 388;

/** `typedAnswer('answer', { at: [0, -370], maxLength: 6 })`: 540 wide, 100 high. */
export const typedAnswer =
  (name: string, { maxLength, keeps, waits, deaf, wide = LONG, ...placing }: Line = {}): Plan =>
  () =>
    node(
      name,
      { size: [wide + 152, 100], with: () => [new TypedAnswer({ keeps, waits, deaf })], ...placing },
      editBox('editBox', {
        ...words,
        picture: 'field',
        slices: 30,
        at: [-76, 0],
        size: [wide, 90],
        placeholder: wide < LONG ? '' : '点这里输入答案',
        maxLength,
      }),
      key('ok', its.clickOK, '确定', { at: [wide / 2 + 6, -4], size: [140, 100] }, 'ok'),
    )(pictures);
