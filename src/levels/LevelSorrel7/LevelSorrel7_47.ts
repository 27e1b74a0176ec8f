import { moveBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  forAWhile,
  knock,
  level,
  Node,
  nothing,
  press,
  right,
  takenOff,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Whoever wears the apron washes up; that is the rule. So she has to get rid of it. */
export class LevelSorrel7_47 extends level({ desk: Node, boy: Node, face: Node, girl: Node, shit: Node, skirt: Node }) {
  openTouch() {
    const { desk, boy, face, girl, shit: mud, skirt: apron } = this;
    press([desk, boy, girl], wrong);
    const dust = () =>
      forAWhile(1.1, [boy, face, mud], () => {
        face.active = mud.active = true;
        boy.run(moveBy(0.3, -100, 0));
      });
    knock(apron, 3, dust, { repeat: true, pause: nothing });
    drag(apron, takenOff, () => {
      vanish(apron);
      display(girl, 'free');
      display(boy, 'inApron');
      right(desk);
    });
  }
}
