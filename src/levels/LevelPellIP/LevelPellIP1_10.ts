import { moveBy, together, turnBy } from '../../engine/actions.ts';
import { between, drag, level, Node, onto, pan, press, right, whollyInArea, wrong } from '../../level/words.ts';

/** Two are of cardboard and don't mind the brush. The real one has come no further than round the corner. */
export class LevelPellIP1_10 extends level({ mainlayer: Node, lid: Node, wolfArr: [Node] }) {
  openTouch() {
    const { mainlayer, lid, wolfArr } = this;
    const [, , real] = wolfArr;
    pan(mainlayer, { within: between({ xMin: -340, xMax: 0 }) });
    press(wolfArr, wrong);
    drag(
      lid,
      onto(real),
      event => {
        real.run(together(moveBy(1, -800, 800), turnBy(1, 1080)));
        right(event, 1.5);
      },
      { within: whollyInArea(), slides: true },
    );
  }
}
