import { editBox } from '../../engine/editBox.ts';
import { node, type Placing, type Plan } from '../../engine/plan.ts';
import type { Spot } from '../mechanics/acts.ts';
import { Entry } from './Entry.ts';
import { key, words } from './keys.ts';
import pictures from './pads.svg';

/**
 * A line to write on; its marks stand there, and a wrong answer is soon wiped away, unless it `keeps` that. One that
 * `waits` doesn't judge the empty line.
 */
export class TypedAnswer extends Entry {
  constructor(
    private keeps = false,
    private waits = false,
  ) {
    super();
  }

  protected judge() {
    if (this.entry || !this.waits) super.judge(this.line.node);
  }

  protected missed(spot: Spot) {
    super.missed(spot);
    if (this.keeps) return;
    this.after(0.3, () => {
      this.entry = '';
    });
  }
}

/** `typedAnswer('answer', { at: [0, -370], maxLength: 6 })`: 540 wide, 100 high. */
export const typedAnswer =
  (
    name: string,
    { maxLength, keeps, waits, ...placing }: Placing & { maxLength?: number; keeps?: boolean; waits?: boolean } = {},
  ): Plan =>
  () =>
    node(
      name,
      { size: [540, 100], with: () => [new TypedAnswer(keeps, waits)], ...placing },
      editBox('editBox', {
        ...words,
        picture: 'field',
        slices: 30,
        at: [-76, 0],
        size: [388, 90],
        placeholder: '点这里输入答案',
        maxLength,
      }),
      key('ok', 'clickOK', '确定', { at: [200, -4], size: [140, 100] }, 'ok'),
    )(pictures);
