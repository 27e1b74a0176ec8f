import { call, moveTo, sequence, wait } from '../../engine/actions.ts';
import { animate, decoy, display, dragDecoy, knock, level, Node, right } from '../../level/words/write.ts';

/** The thief rests right below an apple, which a few taps shake off its twig. */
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
    dragDecoy(this.slipper);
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
    knock(apple, 4, () => {
      const { x, y } = apple;
      apple.run(sequence(moveTo(0.25, x, y - 170), call(hit), moveTo(0.3, x + 95, y - 400), wait(0.4), call(comeBack)));
    });
  }
}
