import { mirror, place } from '../../engine/actions.ts';
import {
  almost,
  almostTap,
  answerCalls,
  boxesMeet,
  display,
  drag,
  level,
  Node,
  nothing,
  press,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** He goes where the sign says, and it says the wrong house. Home is where his mother waits. */
export class LevelSorrel5_92 extends level({ girl: Node, house1: Node, house2: Node, man: Node, sign: Node }) {
  openTouch() {
    const { girl, man, sign } = this;
    press([girl, this.house1, this.house2], wrong);
    const pointHome = () => {
      sign.run(place(-48, sign.state.startPos!.y));
      sign.run(mirror());
      man.moveTo(-34, 0);
      display(man, 'man2');
      display(girl, 'glad');
      right(this.node);
    };
    answerCalls(sign, girl);
    // However one touches it, it is the sign.
    drag(sign, () => boxesMeet(sign, girl), pointHome, { tap: almostTap(sign), miss: almost(sign) });
    wield(man, nothing, { miss: wrong });
  }
}
