import { Label } from '../../engine/label.ts';
import {
  type Act,
  animate,
  carrying,
  display,
  goHome,
  inSight,
  level,
  Node,
  overlap,
  press,
  right,
  rub,
  settle,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** Only dizzy fish are cheap enough; and whoever is shaken gets dizzy. */
export class LevelPell5_106 extends level({
  shoal: Node,
  fish_1: Node,
  fish_2: Node,
  dizzy: Node,
  lab: Node,
  cashier: Node,
  money: Node,
}) {
  openTouch() {
    const { shoal, fish_1, dizzy, cashier, money } = this;
    press([this.fish_2, cashier, money], wrong);
    const buy = () => {
      display(cashier, 'sold');
      right(fish_1);
    };
    const reel = () => {
      this.lab.get(Label)!.text = '晕鱼8元一条';
      display(fish_1, 'fish_3');
      animate(dizzy, ['dizzy_1', 'dizzy_2'], 0.4, { wrapMode: 'loop' });
      unlisten(fish_1);
      tap(fish_1, buy);
    };
    const refuse: Act = event => {
      goHome(shoal);
      wrong(event);
    };
    settle(shoal);
    rub(fish_1, 10, reel, {
      anyWay: true,
      lasting: true,
      moved: carrying([shoal], inSight),
      counted: strokes => (dizzy.active = strokes > 4),
      tap: wrong,
      release: event => overlap(shoal, money) && refuse(event),
    });
  }
}
