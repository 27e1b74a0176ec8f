import { call, jumpBy, moveTo, sequence, wait, wobble } from '../../engine/actions.ts';
import { animate, decoy, display, drag, goHome, knock, level, Node, onto, right, wrong } from '../../level/words.ts';

/** The thief rests right below an apple, which a few quick taps shake off its twig; it comes loose with each. */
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
    const { girl, man, apple, boy, dizzy } = this;
    decoy(this.tree, girl, man, boy);
    // He hops over the slipper, and the apple rattles when it hits that.
    drag(this.slipper, onto(apple, man), (event, target) => {
      if (!target.running()) target.run(target === man ? jumpBy(0.4, 0, 0, 60) : wobble(0.5, 12, 3));
      goHome(event.current, 0.3);
      wrong(event);
    });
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
    const counted = (taps: number) => {
      apple.moveTo(x, y - 12 * taps);
      apple.rotation = taps && (taps % 2 ? 14 : -14);
    };
    const fall = () => {
      apple.run(sequence(moveTo(0.25, x, y - 170), call(hit), moveTo(0.3, x + 95, y - 400), wait(0.4), call(comeBack)));
    };
    knock(apple, 4, fall, { within: 0.8, counted });
  }
}
