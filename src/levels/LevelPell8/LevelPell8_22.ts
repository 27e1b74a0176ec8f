import { repeat, scaleTo, sequence } from '../../engine/actions.ts';
import {
  answerCalls,
  decoy,
  display,
  level,
  Node,
  overlap,
  right,
  type TouchEvent,
  wield,
  wrong,
} from '../../level/words.ts';

/** He floats past four windows; behind one of them lives somebody with the same hobby. */
export class LevelPell8_22 extends level({
  boy: Node,
  expression: Node,
  heart_1: Node,
  heart_2: Node,
  girls: Node,
}) {
  openTouch() {
    const { boy, expression } = this;
    const [body] = boy.children;
    const [one, two, three, soulmate] = this.girls.children;
    decoy(...this.girls.children);
    const look = (event: TouchEvent) => {
      if (overlap(body, soulmate)) {
        display(expression, 'expression_3');
        display(soulmate, 'soulmate');
        for (const heart of [this.heart_1, this.heart_2]) {
          heart.active = true;
          heart.run(repeat(sequence(scaleTo(0.2, 1.2), scaleTo(0.2, 1))));
        }
        right(event, 2);
      } else if ([one, two, three].some(girl => overlap(body, girl))) display(expression, 'expression_2');
    };
    answerCalls(boy, soulmate);
    wield(boy, look, {
      within: ({ y }) => y > 0,
      miss(event) {
        display(expression, 'expression_1');
        wrong(event);
      },
    });
  }
}
