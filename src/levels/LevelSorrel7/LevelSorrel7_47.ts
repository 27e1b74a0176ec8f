import { call, moveBy, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  knock,
  level,
  Node,
  nothing,
  press,
  right,
  settle,
  takenOff,
  undisturbed,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Whoever wears the apron washes up; that is the rule. So she has to get rid of it. */
export class LevelSorrel7_47 extends level({ desk: Node, boy: Node, face: Node, girl: Node, shit: Node, skirt: Node }) {
  openTouch() {
    const { desk, boy, face, girl, shit: mud, skirt: apron } = this;
    press([desk, boy, girl], wrong);
    settle(boy);
    const dust = undisturbed((_, over) => {
      const show = (isMuddy: boolean) => (face.active = mud.active = isMuddy);
      const comeBack = () => {
        goHome(boy, 0);
        show(false);
        over();
      };
      show(true);
      boy.run(sequence(moveBy(0.3, -100, 0), wait(0.8), call(comeBack)));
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
