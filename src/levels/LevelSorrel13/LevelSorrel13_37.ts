import {
  askInVain,
  display,
  drag,
  goTo,
  level,
  Node,
  nothing,
  overlap,
  right,
  TypedAnswer,
} from '../../level/words.ts';

/** 11 has no room in the box; but the 1 of the 15 has. */
export class LevelSorrel13_37 extends level({
  answer: TypedAnswer,
  box: Node,
  formula_2: Node,
  girl: Node,
}) {
  openTouch() {
    const { answer, box, formula_2, girl } = this;
    askInVain(answer);
    const isAnswer = () => !answer.entry && overlap(formula_2, box);
    const solve = () => {
      goTo(formula_2, box);
      display(girl, 'glad');
      right(this.node);
    };
    drag(formula_2, isAnswer, solve, { back: 0.2, tap: nothing, miss: nothing });
  }
}
