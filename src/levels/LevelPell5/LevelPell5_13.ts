import {
  ask,
  click,
  display,
  drag,
  inArea,
  level,
  Node,
  nothing,
  onto,
  right,
  TypedAnswer,
  tap,
} from '../../level/words.ts';

/** Nobody can know what was in the bank before, unless it breaks; and that it does only when it is full. */
export class LevelPell5_13 extends level({ goldArr: [Node], pig: Node, pigChild: Node, editBox: TypedAnswer }) {
  openTouch() {
    const { goldArr, pig } = this;
    let coins = 0;
    const putIn = (coin: Node) => () => {
      coin.active = false;
      if (++coins === goldArr.length) display(pig, 'full');
    };
    for (const coin of goldArr)
      drag(coin, onto(this.pigChild), putIn(coin), { within: inArea, back: 'never', miss: nothing });
    const smash = () => {
      click();
      display(pig, 'pig2');
    };
    tap(pig, () => coins === goldArr.length && smash(), { at: 'end' });
    ask(this.editBox, 11, spot => {
      for (const coin of goldArr) coin.active = false;
      display(pig, 'pig2');
      right(spot);
    });
  }
}
