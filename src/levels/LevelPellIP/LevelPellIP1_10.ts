import { moveBy, together, turnBy, wobble } from '../../engine/actions.ts';
import {
  between,
  click,
  drag,
  goHome,
  inTurn,
  level,
  Node,
  onto,
  overlap,
  pan,
  press,
  right,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** Two are of cardboard and don't mind the brush. The real one has come no further than round the corner. */
export class LevelPellIP1_10 extends level({ mainlayer: Node, lid: Node, wolfArr: [Node] }) {
  openTouch() {
    const { mainlayer, lid, wolfArr } = this;
    const [first, second, real] = wolfArr;
    pan(mainlayer, { within: between({ xMin: -340, xMax: 0 }) });
    press(wolfArr, wrong);
    const rattle = () => {
      for (const cardboard of [first, second]) if (overlap(lid, cardboard)) cardboard.run(wobble(0.5, 7, 2));
    };
    drag(
      lid,
      onto(real),
      event => {
        real.run(together(moveBy(1, -800, 800), turnBy(1, 1080)));
        goHome(lid, 0.3);
        right(event, 1.5);
      },
      { within: whollyInArea(), miss: inTurn(rattle, click, wrong) },
    );
  }
}
