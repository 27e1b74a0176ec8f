import { holds } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { AREA } from '../../engine/scenes.ts';
import { FRAME } from '../../panels/room.ts';
import { cutAt } from '../levelScene.ts';

/** So much of a view is its frame, and so much more of it is that below. */
const EDGE = 10;
const FOOT = 16;

/** The tall or wide picture on which everything stands, wherever it is, unless it runs from edge to edge of the screen. */
const isView = ({ width, height }: Node) => height === FOOT + FRAME.height + EDGE && width !== AREA.width;

/** What the frame leaves free of the view on which the thing stands, in the space in which it moves. */
function frameAround({ parent, position, state }: Node) {
  const view = parent?.children.find(isView);
  if (!view) return;
  const { x, y, width } = view.box;
  const frame = { ...FRAME, x: x + EDGE, y: y + FOOT, width: width - 2 * EDGE };
  // Whoever came from outside may go back there.
  if (holds(frame, state.startPos ?? position)) return frame;
}

/** The other node takes its place among its siblings. */
function replace(node: Node, other: Node) {
  const { parent, place, depth } = node;
  parent!.add(other, depth);
  other.place = place;
}

/** What cuts a thing off at the frame while no finger holds it. */
const panes = new WeakMap<Node, Node>();

/** What is left over the frame slips behind it. */
export function slipBehindFrame(thing: Node) {
  const frame = frameAround(thing);
  if (!frame) return;
  const pane = cutAt(frame)({});
  pane.isPane = true;
  replace(thing, pane);
  pane.add(thing);
  panes.set(thing, pane);
}

/** A finger takes it again. */
export function comeBeforeFrame(thing: Node) {
  const pane = panes.get(thing);
  if (!pane || thing.parent !== pane) return;
  replace(pane, thing);
  pane.destroy();
}
