import { fadeIn } from '../../engine/actions.ts';
import { display, drag, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** He angles with no bent hook, as his sign says: so a hammer has to straighten it. */
export class LevelSorrel7_52 extends level({
  boy: Node,
  face: Node,
  fishhook: Node,
  girl: Node,
  hammer: Node,
  jewel: Node,
  plank1: Node,
  plank2: Node,
  water: Node,
  boyCheckNode: Node,
}) {
  openTouch() {
    const { boy, face, fishhook, girl, hammer, jewel, boyCheckNode } = this;
    press([this.plank1, this.plank2, this.water, boy], wrong);
    drag(jewel, onto(boyCheckNode, boy), () => {
      jewel.active = false;
      face.active = true;
      girl.run(fadeIn(0.2));
    });
    let isStraight = false;
    const straighten = () => {
      isStraight = true;
      hammer.active = false;
      display(fishhook, 'fishhook2');
    };
    drag(hammer, onto(fishhook), straighten);
    // The hook may come to the hammer as well.
    const use = (hook: Node) => (isStraight ? onto(boyCheckNode, boy) : onto(hammer))(hook);
    drag(fishhook, use, (_, target) => {
      if (target === hammer) return straighten();
      fishhook.active = false;
      face.active = false;
      display(boy, 'boy2');
      right(boy);
    });
  }
}
