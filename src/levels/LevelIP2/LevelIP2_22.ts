import { call, jumpTo, moveTo, sequence } from '../../engine/actions.ts';
import {
  animate,
  display,
  drag,
  dragDecoy,
  forAWhile,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** The question is written on a board, just what the shelf lacks. */
export class LevelIP2_22 extends level({
  dizzy: Node,
  girl: Node,
  shelf: Node,
  title: Node,
  umbrella: Node,
  vase: Node,
  vaseNode: Node,
}) {
  openTouch() {
    const { girl, shelf, title, umbrella, vase, vaseNode } = this;
    dragDecoy(umbrella);
    press(shelf, wrong);
    press([girl, vase], event => {
      wrong(event);
      this.fall();
    });
    const support = () => {
      stayAt(title, { x: vase.x, y: vase.y - 94 }, 0.1);
      vase.rotation = 0;
      // On its plate it stands on the board.
      vase.y += 14;
      display(girl, 'girl3');
      right(title);
    };
    drag(title, onto(vaseNode), support, { tap: nothing, miss: nothing, back: 0.1 });
  }

  private fall() {
    const { dizzy, girl, vase } = this;
    const floor = { x: girl.x + 175, y: girl.y - 80 };
    const daze = () => {
      display(girl, 'girl2');
      dizzy.opacity = 255;
      animate(dizzy, ['dizzy1', 'dizzy2'], 0.3, { wrapMode: 'loop' });
    };
    const splash = () => display(vase, 'vase2');
    forAWhile(1.3, [girl, vase, dizzy], () =>
      vase.run(
        sequence(moveTo(0.4, girl.x, girl.y + 150), call(daze), jumpTo(0.3, floor.x, floor.y, 50), call(splash)),
      ),
    );
  }
}
