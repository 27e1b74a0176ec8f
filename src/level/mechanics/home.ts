import { fadeOut, hide, moveTo, scaleTo, sequence, together, turnBy } from '../../engine/actions.ts';
import { type Box, common, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { AREA } from '../../engine/scenes.ts';
import { TOP_BAR } from '../../panels/room.ts';
import { theLevel } from './acts.ts';
import { comeBeforeFrame, slipBehindFrame } from './frame.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** Where the node goes back to: its place when a gesture was wired to it, unless the level says otherwise. */
    startPos?: Point;
    /** It can't be dragged, and nothing sends it home. */
    isNotMove?: boolean;
  }
}

/** Remembers that the nodes are at home where they are now. */
export function settle(...nodes: Node[]) {
  for (const node of nodes) node.state.startPos = node.position;
}

/** The tag under which a node is on its way. */
const ON_ITS_WAY = 555;

/** Where another node is, or a place beside the node's siblings, in the space in which the node moves. */
const wayTo = (node: Node, target: Node | Point) =>
  target instanceof Node ? node.parent!.localPoint(target.worldPoint()) : target;

/** Remembers that the node is at home at another one, or at a place beside its siblings, even while it is on its way. */
export function settleAt(node: Node, target: Node | Point) {
  node.state.startPos = wayTo(node, target);
}

/** Where nodes have last been sent. */
const ends = new WeakMap<Node, Point>();

/** Where the node is, or will be once it has arrived. */
export const restingPlace = (node: Node) => (node.running(ON_ITS_WAY) ? ends.get(node)! : node.position);

/** Moves the node to another one, or to a place beside its siblings, in so many seconds; 0 is at once. */
export function goTo(node: Node, target: Node | Point, seconds = 0.2) {
  const { x, y } = wayTo(node, target);
  ends.set(node, { x, y });
  node.stop(ON_ITS_WAY);
  if (seconds) node.run(moveTo(seconds, x, y), ON_ITS_WAY);
  else node.moveTo(x, y);
}

/** The same, for good: nobody can drag it away from there. */
export function stayAt(node: Node, target: Node | Point, seconds?: number) {
  node.state.isNotMove = true;
  goTo(node, target, seconds);
}

/** What a finger has stopped on its way, and not moved so far. */
const caught = new WeakSet<Node>();

/** It goes no further: a finger is on it. */
export function catchOnItsWay(node: Node) {
  if (theLevel().gameOver || node.state.isNotMove || !node.running(ON_ITS_WAY)) return;
  node.stop(ON_ITS_WAY);
  caught.add(node);
}

/** That finger has only tapped. */
export function sendOn(node: Node) {
  if (caught.delete(node)) goTo(node, ends.get(node)!);
}

/** It goes wherever the finger takes it. */
export function pickUp(node: Node) {
  node.stop(ON_ITS_WAY);
  caught.delete(node);
  comeBeforeFrame(node);
}

export const goHome = (node: Node, seconds?: number) => goTo(node, node.state.startPos ?? node, seconds);

/** So much of a thing has to be there for a finger to take hold of it. */
const GRIP = 72;

/** Where a finger gets at the node: below the bar, and inside of whatever cuts it off. */
function roomOf(node: Node) {
  let room: Box = { x: 0, y: 0, width: AREA.width, height: AREA.height - TOP_BAR };
  for (let around = node.parent; around; around = around.parent) if (around.clips) room = common(room, around.worldBox);
  return room;
}

/** How far a stretch has to go until a grip of it lies in the room. */
function wayBack(from: number, length: number, room: number, size: number) {
  const grip = Math.min(GRIP, length);
  return Math.max(0, room + grip - length - from) + Math.min(0, room + size - grip - from);
}

/**
 * What was let go where nobody gets at it comes back, just so far that it can be had again, with all that it moves. What
 * then hangs over the frame is not to be seen.
 */
export function stayInReach(held: Node, seconds = 0.12, moved = [held]) {
  moved.forEach(slipBehindFrame);
  const { x, y, width, height } = held.worldBox;
  const room = roomOf(held);
  const way = { x: wayBack(x, width, room.x, room.width), y: wayBack(y, height, room.y, room.height) };
  if (!way.x && !way.y) return;
  for (const each of moved) {
    const place = each.worldPoint();
    goTo(each, each.parent!.localPoint({ x: place.x + way.x, y: place.y + way.y }), seconds);
  }
}

/** After so many seconds these are home again, and it can be tried anew. */
export const startOver = (nodes: Node[], seconds: number, ready = () => {}) =>
  theLevel().after(seconds, () => {
    for (const node of nodes) goHome(node, 0);
    ready();
  });

/** The node fades away for good. */
export function vanish(node: Node, seconds = 0.1) {
  node.state.isNotMove = true;
  node.run(sequence(fadeOut(seconds), hide()));
}

/** The node whirls into another one, or into a place beside its siblings, and is gone for good. */
export function vanishInto(node: Node, target: Node | Point, seconds = 0.5) {
  const { x, y } = wayTo(node, target);
  node.state.isNotMove = true;
  node.run(together(turnBy(seconds, 1080), scaleTo(seconds, 0), moveTo(seconds, x, y)));
}

/** It was not dragged away, and no finger holds it elsewhere. */
export const isHome = ({ x, y, state: { startPos } }: Node) => x === startPos?.x && y === startPos.y;
