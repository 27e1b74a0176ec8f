import {
  display,
  drag,
  goHome,
  goTo,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  solved,
  undisturbed,
  wield,
  wrong,
} from '../../level/words.ts';

/** He hasn't drunk anything, but the tester counts the alcohol in a disinfectant as well. */
export class LevelSorrel18_7 extends level({
  num: Node,
  alcohol: Node,
  baseballbat: Node,
  boy: Node,
  car: Node,
  money: Node,
  policeman: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { num, alcohol, baseballbat, boy, car, money, policeman, checkNode } = this;
    let isSprayed = false;

    const spray = () => {
      isSprayed = true;
      alcohol.state.isNotMove = true;
      goTo(alcohol, checkNode);
      this.after(0.2, () => {
        display(alcohol, 'alcohol2');
        display(num, 'wet');
      });
      this.after(0.6, () => {
        display(alcohol, 'alcohol1');
        alcohol.state.isNotMove = false;
        goHome(alcohol, 0.2);
      });
    };
    const blow = undisturbed((_, over) => {
      if (isSprayed) solved();
      display(boy, 'boy2');
      this.after(0.4, () => {
        over();
        display(boy, 'boy1');
        if (!isSprayed) return wrong(num);
        display(num, 'num100');
        right(num);
      });
    });

    press([car, policeman], wrong);
    press([boy, num], blow);
    drag(alcohol, onto(checkNode), spray);
    wield([money, baseballbat], nothing, { miss: wrong });
  }
}
