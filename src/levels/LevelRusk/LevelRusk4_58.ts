import { host } from '../../host/host.ts';
import {
  ask,
  display,
  drag,
  goTo,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  type TouchEvent,
  TypedAnswer,
  wrong,
} from '../../level/words.ts';

/** There is room for one digit, and 96 has two. But the 8 is made of two zeros, and 0 × 12 = 0. */
export class LevelRusk4_58 extends level({
  zeros: [Node],
  one: Node,
  formula: Node,
  baker: Node,
  correctRect: Node,
  answer: TypedAnswer,
}) {
  openTouch() {
    const { zeros, one, formula, baker, correctRect, answer } = this;
    press([one, formula, baker], wrong);
    const fillIn = (event: TouchEvent) => {
      for (const zero of zeros) goTo(zero, { x: zero.state.startPos!.x, y: formula.y });
      goTo(event.current, correctRect, 0);
      answer.entry = '';
      display(baker, 'baker_glad');
      right(event, 2);
    };
    drag(zeros, onto(correctRect), fillIn, { tap: nothing, miss: nothing });
    // No number is right. What is none, is no attempt either.
    const isNoNumber = (entry: string) => Number.isNaN(Number(entry));
    ask(answer, isNoNumber, () => host.dialog({ title: '提示', content: '请输入阿拉伯数字' }));
  }
}
