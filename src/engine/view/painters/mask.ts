import { type Box, boxAround, carry, corners, inverse, join, type Transform } from '../../geometry.ts';
import type { Mask } from '../../mask.ts';
import { remember } from '../../remember.ts';
import { placeAround } from '../../sprite.ts';
import { textures } from '../../textures.ts';
import { apart, type Context, DENSITY, layerOf, newCanvas } from '../canvas.ts';
import { drawShape } from './drawing.ts';

/** Further than anything lies from a mask. */
const FAR = 1e4;

const enter = (context: Context, { a, b, c, d, x, y }: Transform) => context.setTransform(a, b, -c, -d, x, y);

/** Shows through the mask what `paintChildren` paints. `space` carries the mask's node to pixels. */
export function paintThrough(
  mask: Mask,
  space: Transform,
  context: Context,
  paintChildren: (context: Context, space: Transform) => void,
) {
  const { node, shape, inverted } = mask;
  const texture = shape === 'picture' ? textures.at(mask.picture) : undefined;
  const window = placeAround(node.frame, texture);
  const frame = [window.x, -window.y - window.height, window.width, window.height] as const;

  if (shape === 'box')
    return apart(context, () => {
      enter(context, space);
      context.beginPath();
      context.rect(...frame);
      if (inverted) context.rect(-FAR, -FAR, 2 * FAR, 2 * FAR);
      context.clip('evenodd');
      paintChildren(context, space);
    });

  const stencil = shape === 'picture' ? (texture?.bitmap as ImageBitmap) : drawnStencil(mask);
  if (!stencil) return inverted ? paintChildren(context, space) : undefined;
  const place = placeOf(mask, window, space, context.canvas);
  if (!place) return;
  const layer = layerOf(mask, place.width, place.height);
  layer.imageSmoothingQuality = context.imageSmoothingQuality;
  const spaceThere = { ...space, x: space.x - place.x, y: space.y - place.y };
  paintChildren(layer, spaceThere);
  enter(layer, spaceThere);
  layer.globalAlpha = 1;
  layer.globalCompositeOperation = inverted ? 'destination-out' : 'destination-in';
  layer.drawImage(stencil, ...frame);
  context.resetTransform();
  context.globalAlpha = 1;
  context.drawImage(layer.canvas, place.x, place.y);
}

/** The pixels that the mask, or all that it lets through outside its shape, can cover. */
function placeOf({ node, inverted }: Mask, window: Box, space: Transform, canvas: HTMLCanvasElement): Box | undefined {
  const box = inverted ? node.worldBoxWithChildren : window;
  const toPixels = inverted ? join(space, inverse(node.toWorld)) : space;
  const { x, y, width, height } = boxAround(corners(box).map(corner => carry(toPixels, corner)));
  const [left, top] = [Math.max(0, Math.floor(x)), Math.max(0, Math.floor(y))];
  const [right, bottom] = [
    Math.min(canvas.width, Math.ceil(x + width)),
    Math.min(canvas.height, Math.ceil(y + height)),
  ];
  if (left < right && top < bottom) return { x: left, y: top, width: right - left, height: bottom - top };
}

/** Only what is new is drawn on it, so that a whole window can be rubbed clean. */
function drawnStencil(mask: Mask) {
  const { node, shapes } = mask;
  const { width, height, anchorX, anchorY } = node;
  const stencil = remember(mask, [width, height, anchorX, anchorY], () => {
    const surface = newCanvas(width * DENSITY, height * DENSITY);
    surface.setTransform(DENSITY, 0, 0, DENSITY, anchorX * width * DENSITY, (1 - anchorY) * height * DENSITY);
    return { surface, shapes, drawn: 0 };
  });
  if (stencil.shapes !== shapes) {
    stencil.surface.clearRect(-anchorX * width, (anchorY - 1) * height, width, height);
    Object.assign(stencil, { shapes, drawn: 0 });
  }
  while (stencil.drawn < shapes.length) drawShape(shapes[stencil.drawn++], stencil.surface);
  return stencil.surface.canvas;
}
