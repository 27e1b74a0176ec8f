import { Label } from '../../engine/label.ts';
import { Layout } from '../../engine/layout.ts';
import {
  drag,
  goHome,
  inArea,
  level,
  Node,
  nothing,
  onto,
  overlap,
  press,
  right,
  showFor,
  stayAt,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** The coat on the dummy is sold. The word for it may be cut in two. */
export class LevelSorrel5_5 extends level({
  box: Node,
  girl: Node,
  scissors: Node,
  checkNode: Node,
  clotheNode: Node,
}) {
  openTouch() {
    const { box, scissors, checkNode, clotheNode } = this;
    press(this.girl, wrong);
    const miss = (event: TouchEvent) => {
      if (overlap(scissors, clotheNode)) showFor(1, box);
      wrong(event);
    };
    const cut = () => {
      checkNode.get(Label)!.text = '风　　衣';
      checkNode.parent!.get(Layout)!.arrange();
      stayAt(scissors, checkNode);
      right(checkNode);
    };
    // The word may come to the scissors as well.
    const come = () => {
      goHome(checkNode, 0);
      cut();
    };
    drag(checkNode, onto(scissors), come, { tap: nothing, miss: nothing });
    drag(scissors, onto(checkNode), cut, { within: inArea, back: 'never', tap: undefined, miss });
  }
}
