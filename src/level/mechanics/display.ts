import { type Clip, FrameAnimation } from '../../engine/frameAnimation.ts';
import type { Node } from '../../engine/node.ts';
import { entryOf, Sprite } from '../../engine/sprite.ts';
import { addressOf } from '../../engine/textures.ts';
import { theLevel } from './acts.ts';

const address = (node: Node, picture: string) => addressOf(entryOf(theLevel().pictures, picture, node.name));

/** Shows another picture of the level's sheet on the node, as large as the last one. */
export function display(node: Node, picture: string) {
  node.get(FrameAnimation)?.stop();
  node.get(Sprite)!.picture = address(node, picture);
}

/** Shows pictures of the level's sheet one after the other, all in so many seconds; the last one stays. */
export function animate(node: Node, pictures: string[], seconds: number, how?: Partial<Clip>) {
  const animation = node.get(FrameAnimation) ?? node.attach(new FrameAnimation());
  animation.play(undefined, { frames: pictures.map(picture => address(node, picture)), duration: seconds, ...how });
}
