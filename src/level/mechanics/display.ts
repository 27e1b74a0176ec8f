import type { Node } from '../../engine/node.ts';
import { entryOf, Sprite } from '../../engine/sprite.ts';
import { addressOf } from '../../engine/textures.ts';
import { theLevel } from './acts.ts';

/** Shows another picture of the level's sheet on the node, as large as the last one. */
export function display(node: Node, picture: string) {
  node.get(Sprite)!.picture = addressOf(entryOf(theLevel().pictures, picture, node.name));
}
