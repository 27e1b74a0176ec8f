import { moveBy } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { type Act, animate, click, display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Five presses, says the order, not until the display says five: it has never heard of four. */
export class LevelPell8_74 extends level({ button: Node, textNum: Label, okBtn: Node, rocket: Node }) {
  openTouch() {
    const { button, textNum, okBtn, rocket } = this;
    let presses = 0;
    const count = (number: number) => {
      presses = number;
      textNum.text = `${number > 3 ? number + 1 : number}`;
    };
    const press = () => {
      click();
      animate(button, ['pressed', 'button'], 0.2);
      count(presses + 1);
    };
    tap(button, press);
    const launch: Act = event => {
      if (presses !== 5) {
        count(0);
        return wrong(event);
      }
      display(rocket, 'rising');
      rocket.run(moveBy(1.1, 0, 90));
      right(event);
    };
    tap(okBtn, launch);
  }
}
