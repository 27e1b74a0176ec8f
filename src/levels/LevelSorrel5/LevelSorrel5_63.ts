import { call, mirror, moveTo, scaleTo, sequence, together, turnBy, wait, wobble } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  display,
  drag,
  forAWhile,
  goTo,
  level,
  Node,
  onto,
  press,
  right,
  rub,
  Shakes,
  tilt,
  vanish,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** A braggart stands under an apple tree: an apple stops his mouth, shaken down with the phone or picked by hand. */
export class LevelSorrel5_63 extends level({
  tree: Node,
  girl: Node,
  man: Node,
  mouth: Node,
  talk: Node,
  apple: Node,
  boy: Node,
  slipper: Node,
}) {
  openTouch() {
    press([this.girl, this.man, this.talk], wrong);
    press(this.boy, () => this.throwPlane());
    const stop = () => this.stopHisMouth();
    // A tap only makes it dangle.
    const dangle = () => this.apple.run(wobble(0.6, 12, 2));
    drag(this.apple, onto(this.man), stop, { tap: dangle });
    // A finger shakes the tree as well.
    rub(this.tree, 6, stop, { pulled: wrong });
    const shakes = new Shakes();
    // Nothing falls while the plane is in sight.
    tilt(reading => shakes.enough(reading, !this.slipper.opacity), stop);
  }

  /** It only makes him blink. */
  private throwPlane() {
    const { man, boy, slipper } = this;
    forAWhile(1.1, [man, boy, slipper], () => {
      slipper.opacity = 255;
      display(boy, 'boy2');
      const land = call(() => display(man, 'man2'));
      slipper.run(sequence(together(turnBy(0.5, 720), moveTo(0.5, man.x - 30, man.y + 60)), land));
    });
  }

  private stopHisMouth() {
    const { girl, man, apple } = this;
    vibrate();
    goTo(apple, this.mouth, 0.4);
    apple.run(scaleTo(0.4, 0.6));
    vanish(this.talk, 0.4);
    this.after(0.4, () => {
      display(man, 'man3');
      display(girl, 'relieved');
    });
    girl.run(sequence(wait(0.9), mirror(), moveTo(0.6, AREA.width / 2 + girl.width, girl.y)));
    right(man);
  }
}
