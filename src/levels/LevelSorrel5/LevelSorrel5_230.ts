import { call, jumpBy, moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  animate,
  burst,
  display,
  drag,
  goHome,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  solved,
  wrong,
} from '../../level/words.ts';

/** The thief rests right below an apple. It comes loose with each quick tap; whoever picks or hits it has it down at once. */
export class LevelSorrel5_230 extends level({
  tree: Node,
  girl: Node,
  man: Node,
  apple: Node,
  boy: Node,
  slipper: Node,
  dizzy: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { girl, man, apple, boy, slipper, dizzy } = this;
    // Who shakes the tree or sends the hero after the thief gets the same answer.
    press([this.tree, girl, man, boy], wrong);
    const hit = () => {
      display(man, 'man2');
      dizzy.active = true;
      animate(dizzy, ['dizzy1', 'dizzy2'], 0.4, { wrapMode: 'loop' });
      right(man, 2);
    };
    const comeBack = () => {
      display(man, 'man3');
      display(girl, 'girl2');
      display(boy, 'boy2');
    };
    const { x, y } = apple;
    const fall = () => {
      solved();
      apple.run(sequence(moveTo(0.25, x, y - 170), call(hit), moveTo(0.3, x + 95, y - 400), wait(0.4), call(comeBack)));
    };
    const counted = (taps: number) => {
      apple.moveTo(x, y - 12 * taps);
      apple.rotation = taps && (taps % 2 ? 14 : -14);
    };
    drag(apple, onto(man), fall, { tap: burst(4, fall, { counted, spent: nothing }) });
    // Thrown at him it misses, for he hops over it; the apple can't.
    drag(slipper, onto(apple, man), (event, target) => {
      goHome(slipper, 0.3);
      if (target === apple) return fall();
      if (!man.running()) man.run(jumpBy(0.4, 0, 0, 60));
      wrong(event);
    });
  }
}
