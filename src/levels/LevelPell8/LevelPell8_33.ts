import { turnTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  keepTouches,
  lastOf,
  level,
  Node,
  onto,
  overlap,
  right,
  stayAt,
  type TouchEvent,
  zoom,
} from '../../level/words.ts';

/** Each piece has its hole, but one is too large for it until two fingers pinch it smaller. */
export class LevelPell8_33 extends level({
  nursery: Node,
  graph_1_1: Node,
  graph_2_1: Node,
  graph_3_1: Node,
  graph_4_1: Node,
  graph_1_2: Node,
  graph_2_2: Node,
  graph_3_2: Node,
  graph_4_2: Node,
  collider: Node,
}) {
  openTouch() {
    const { graph_4_1: hole, graph_4_2: giant, collider } = this;
    const allIn = lastOf(4, event => {
      display(this.nursery, 'nursery_glad');
      right(event, 2);
    });
    const putIn = (event: TouchEvent, piece: Node, place: Node) => {
      stayAt(piece, place);
      piece.run(turnTo(0.2, 0));
      allIn(event);
    };
    const small = [
      [this.graph_1_2, this.graph_1_1],
      [this.graph_2_2, this.graph_2_1],
      [this.graph_3_2, this.graph_3_1],
    ];
    // Who lets a piece go on another one's hole hasn't just missed its own.
    for (const [, place] of small) keepTouches(place);
    for (const [piece, place] of small) drag(piece, onto(place), event => putIn(event, piece, place));

    zoom(giant, { by: collider, least: 0.75, until: 0.75 });
    drag(
      giant,
      () => giant.state.isScaleOver && overlap(giant, hole),
      event => putIn(event, giant, hole),
      { by: collider, fingers: 1 },
    );
  }
}
