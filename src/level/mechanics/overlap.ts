import { boxAround, centre, corners, distance, type Outline, outlinesMeet } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { outlinesOf } from '../../engine/outlines.ts';
import type { Shape } from './boxes.ts';

const outlinesIn = (shape: Shape): Outline[] => (shape instanceof Node ? outlinesOf(shape) : [corners(shape)]);

/** Whether they touch as the player sees it: by what is drawn, however it is turned, scaled or mirrored. */
export function overlap(a: Shape, b: Shape) {
  const others = outlinesIn(b);
  return outlinesIn(a).some(one => others.some(other => outlinesMeet(one, other)));
}

/** As wide and high as what there is to be seen. */
const extent = (shape: Shape) => boxAround(outlinesIn(shape).flat());

/** Like the hat on a man: it is the smaller one, and its middle touches the other. */
function liesOn(thing: Shape, ground: Shape) {
  const [small, large] = [extent(thing), extent(ground)];
  return (
    small.width * small.height < large.width * large.height &&
    overlap({ ...centre(small), width: 0, height: 0 }, ground)
  );
}

/** Which of the others is meant when something is dropped there: the nearest that it touches, but what lies on another first. */
export function reached<Target extends Shape>(node: Node, targets: Target[]): Target | undefined {
  const touched = targets.filter(target => target !== node && overlap(node, target));
  const free = touched.filter(ground => !touched.some(thing => liesOn(thing, ground)));
  const away = (target: Target) => distance(centre(extent(node)), centre(extent(target)));
  return free.sort((a, b) => away(a) - away(b))[0];
}
