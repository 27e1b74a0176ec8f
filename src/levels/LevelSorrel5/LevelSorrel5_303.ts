import { fadeIn, hide, moveTo, sequence } from '../../engine/actions.ts';
import { Alarm, display, knock, level, Node, nothing, press, right, swipe, wrong } from '../../level/words.ts';

/** The washroom has long been repaired: what bars it is a sign that hangs by one nail. */
export class LevelSorrel5_303 extends level({ bg: Node, door: Node, sign: Node, man: Node, girl: Node }) {
  openTouch() {
    const { bg, door, sign, man, girl } = this;
    // Whoever goes from the sign to the stairs at once has not paused.
    const alarm = new Alarm();
    press([door, man], wrong);
    const breakOff = () => {
      sign.rotation = 0;
      display(sign, 'sign2');
      sign.run(moveTo(0.25, sign.x, -255));
      display(door, 'open');
      display(man, 'relieved');
      right(door);
    };
    const sway = (taps: number) => (sign.rotation = taps % 2 ? 7 : -7 * Math.sign(taps));
    knock(sign, 5, breakOff, { alarm, counted: sway });
    // Whoever pulls at it, wherever to, has the same idea.
    swipe(sign, ['down', 'left', 'right', 'up'], breakOff, { tap: nothing });
    // Steps on the stairs: a neighbour comes down and says hello.
    const greet = () => {
      girl.run(sequence(fadeIn(0.2), moveTo(0.4, -60, -180), hide()));
      this.after(0.6, () => this.gameOver || display(man, 'greeting'));
    };
    knock(bg, 5, greet, { alarm });
  }
}
