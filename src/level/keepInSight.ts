import { easeInOut, fadeOut, moveTo, scaleTo } from '../engine/actions.ts';
import { type Box, boxAround, centre, common, corners, meet } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import { Mask } from '../engine/mask.ts';
import { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { ABOVE_THE_RESULT } from '../panels/room.ts';
import type { Level } from './Level.ts';

const SECONDS = 0.5;

/** It shows no more of what stands in it than lies within its own box. */
const isWindow = (node: Node) => node.clips || node.get(Mask)?.inverted === false;

/**
 * What the player sees of it and of all below it. A panorama of which a part is on the screen counts as a whole, but
 * what a window hides was never there to be seen.
 */
function* seen(node: Node, area: Box): Generator<Box> {
  if (!node.active || node.opacity <= 0) return;
  const box = node.worldBox;
  const painted = node.get(Sprite)?.place ?? node.get(Label)?.node.frame;
  const shown = painted && boxAround(corners(painted).map(corner => node.worldPoint(corner)));
  if (shown && meet(shown, area)) yield shown;
  for (const child of node.children)
    for (const part of seen(child, area))
      if (!isWindow(node)) yield part;
      else if (meet(part, box)) yield common(part, box);
}

const PICTURE = 'solved';
/** How round its corners are at least: those of a picture that ran off the screen are square. */
const ROUND = 20;

/**
 * What was played with moves up as one picture, small enough to stay in sight above the result and the news that come
 * before it; all else makes room.
 */
export function keepInSight(level: Level) {
  const { node, forceVideoNodeLocalZOrder, resultNodeLocalZOrder } = level;
  if (node.find(PICTURE)) return;
  // A prompt that the player could touch shows what has become of it.
  const isPlayedWith = (child: Node) => child.name !== 'title' || 'title' in level || !child.get(Label);
  const picture = new Node(PICTURE);
  for (const child of [...node.children]) {
    if (child.bleeds || child.depth >= resultNodeLocalZOrder) continue;
    if (child.depth < forceVideoNodeLocalZOrder && isPlayedWith(child)) picture.add(child);
    else child.run(fadeOut(SECONDS / 2));
  }
  node.add(picture);

  const boxes = [...seen(picture, node.worldBox)];
  if (!boxes.length) return;
  const { x, y, width, height } = boxAround(boxes.flatMap(corners));
  const corner = picture.localPoint({ x, y });
  // What lies further out was hidden all the time, and stays so.
  Object.assign(picture, { width, height, anchorX: -corner.x / width, anchorY: -corner.y / height, clips: ROUND });
  const scale = Math.min(1, ABOVE_THE_RESULT.width / width, ABOVE_THE_RESULT.height / height);
  const [from, to] = [picture.frame, ABOVE_THE_RESULT].map(centre);
  picture.run(scaleTo(SECONDS, scale, scale, easeInOut));
  picture.run(moveTo(SECONDS, to.x - from.x * scale, to.y - from.y * scale, easeInOut));
}
