import { turnTo } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { display, drag, type Goal, goTo, level, Node, nothing, right, vanish } from '../../level/words.ts';

/** Nobody hits a gap as thin as a match: so far beside it will do. */
const BESIDE = 60;

/** The match was left at the gap, and nearer to it than to where it came from. */
export const into =
  (gap: Node): Goal<Node> =>
  match => {
    const away = distance(match.worldPoint(), gap.worldPoint());
    const moved = distance(match.worldPoint(), match.parent!.worldPoint(match.state.startPos));
    return away < Math.min(BESIDE, moved) && gap;
  };

/** An equation of matches that is wrong by one of them. */
export class MoveOneMatch extends level({ mainLayer: Node, table: Node }) {
  /** Each answer is a match and where it belongs, or what it has to leave. Any other way is free, and leads home. */
  moveOne(...answers: [match: Node, goal: Goal<Node | true>][]) {
    for (const match of this.mainLayer.children) {
      const goals = answers.filter(([answer]) => answer === match).map(([, goal]) => goal);
      drag(
        match,
        () => goals.map(goal => goal(match)).find(Boolean),
        (_, place) => {
          right(this.node);
          display(this.table, 'solved');
          if (place === true) return vanish(match, 0.3);
          goTo(match, place);
          match.run(turnTo(0.2, place.rotation));
        },
        { miss: nothing },
      );
    }
  }
}
