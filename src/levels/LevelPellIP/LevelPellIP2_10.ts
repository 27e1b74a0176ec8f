import { moveBy } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  goHome,
  goTo,
  level,
  Node,
  onto,
  pan,
  press,
  right,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** Its wind blows off a costume, and only the real cat is afraid of it. */
export class LevelPellIP2_10 extends level({ mainlayer: Node, lid: Node, wolfArr: [Node] }) {
  openTouch() {
    const { mainlayer, lid, wolfArr } = this;
    const [, , real] = wolfArr;
    pan(mainlayer, { within: between({ xMin: -340, xMax: 0 }) });
    press(wolfArr, wrong);

    const blown = ['wolf_2', 'wolf_3', 'wolf_4'];
    drag(
      lid,
      onto(...wolfArr),
      (event, wolf) => {
        display(wolf, blown[wolfArr.indexOf(wolf)]);
        if (wolf !== real) return goHome(lid, 0.12);
        real.run(moveBy(3, -800, 800));
        goTo(lid, { x: lid.x, y: -200 });
        right(event, 2);
      },
      { within: whollyInArea() },
    );
  }
}
