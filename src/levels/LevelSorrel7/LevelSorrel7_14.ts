import { Label } from '../../engine/label.ts';
import {
  between,
  click,
  decoy,
  display,
  drag,
  goHome,
  inTurn,
  isHidden,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** "Made for the dog", says the sign. With one more comma it was made by the dog. */
export class LevelSorrel7_14 extends level({
  boy: Node,
  desk: Node,
  girl: Node,
  face: Node,
  title2: Node,
  text: Label,
}) {
  openTouch() {
    const { boy, desk, girl, face, title2, text } = this;
    decoy(girl, boy);
    press(text.node, wrong);
    const insert = () => {
      title2.active = false;
      text.text = '给，狗做的，爱吃不吃';
      face.active = true;
      display(face, 'face2');
      display(desk, 'desk2');
      goHome(desk);
      right(this.node);
    };
    drag(title2, onto(text.node), insert, { tap: nothing, miss: nothing });

    /** He sulks, unless the stall stands before all of him. */
    const sulk = () => {
      display(face, 'face1');
      face.active = !isHidden(boy, desk);
    };
    const within = between({ yMax: desk.y });
    wield(desk, nothing, { within, back: 'never', miss: inTurn(click, sulk, wrong) });
  }
}
