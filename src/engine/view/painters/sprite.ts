import type { Sprite } from '../../sprite.ts';
import { textures } from '../../textures.ts';
import type { Painter } from '../paint.ts';

export const paintSprite: Painter<Sprite> = ({ node, picture }, context) => {
  const bitmap = textures.at(picture)?.bitmap as CanvasImageSource | undefined;
  if (!bitmap) return;
  const { width, height } = node;
  context.drawImage(bitmap, -node.anchorX * width, (node.anchorY - 1) * height, width, height);
};
