import { type Clip, FrameAnimation } from '../../engine/frameAnimation.ts';
import type { Node } from '../../engine/node.ts';
import { entryOf, Sprite } from '../../engine/sprite.ts';
import { addressOf } from '../../engine/textures.ts';
import { theLevel } from './acts.ts';

const address = (node: Node, picture: string) => addressOf(entryOf(theLevel().pictures, picture, node.name));

/** The nodes that show a picture only for a moment, and their own one, which comes after it. */
const moments = new WeakMap<Node, { own: string }>();

/** The address of the node's own picture; mere places have none. */
export const pictureOf = (node: Node) => moments.get(node)?.own ?? node.get(Sprite)?.picture;

export function showPicture(node: Node, address: string) {
  moments.delete(node);
  node.get(FrameAnimation)?.stop();
  node.get(Sprite)!.picture = address;
}

/** Shows another picture of the level's sheet on the node, as large as the last one. */
export const display = (node: Node, picture: string) => showPicture(node, address(node, picture));

/** The same for so many seconds, unless something else is displayed there meanwhile; it is in nobody's way. */
export function displayFor(seconds: number, node: Node, picture: string) {
  const level = theLevel();
  if (level.gameOver) return;
  const moment = { own: pictureOf(node)! };
  display(node, picture);
  moments.set(node, moment);
  level.after(seconds, () => {
    if (moments.get(node) === moment) showPicture(node, moment.own);
  });
}

/** Shows pictures of the level's sheet one after the other, all in so many seconds; the last one stays. */
export function animate(node: Node, pictures: string[], seconds: number, how?: Partial<Clip>) {
  const frames = pictures.map(picture => address(node, picture));
  const animation = node.get(FrameAnimation) ?? node.attach(new FrameAnimation());
  animation.play(undefined, { frames, duration: seconds, ...how });
  moments.set(node, { own: frames[frames.length - 1] });
}
