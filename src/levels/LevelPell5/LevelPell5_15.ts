import { call, scaleTo, sequence } from '../../engine/actions.ts';
import { ask, level, Node, right, TypedAnswer, zoom } from '../../level/words.ts';

/** The ladybirds are too small to be counted, unless two fingers make the picture larger. */
export class LevelPell5_15 extends level({
  visionNode: Node,
  stone: Node,
  antArr: Node,
  allAnt: Node,
  editBox: TypedAnswer,
}) {
  openTouch() {
    const { visionNode, stone } = this;
    const look = () => {
      this.allAnt.active = stone.scale >= 0.4;
      this.antArr.active = !this.allAnt.active;
    };
    zoom(stone, { by: visionNode, least: 0.3, most: 0.9, zoomed: look });
    ask(this.editBox, 8, spot => {
      stone.run(sequence(scaleTo(0.2, 0.9), call(look)));
      right(spot, 2.5);
    });
  }
}
