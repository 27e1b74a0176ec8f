import { type Box, boxAround, common, corners } from '../../geometry.ts';
import type { Mask } from '../../mask.ts';
import { remember } from '../../remember.ts';
import { placeAround } from '../../sprite.ts';
import { textures } from '../../textures.ts';
import { apart, DENSITY, layerOf, newCanvas, type Surface } from '../canvas.ts';
import type { Mark } from '../marks.ts';
import { drawingMarks, drawShape, outlineShape } from './drawing.ts';

/** Further than anything lies from a mask. */
const FAR = 1e4;
const EVERYWHERE: Box = { x: -FAR, y: -FAR, width: 2 * FAR, height: 2 * FAR };

/** What is drawn on a mask is not seen itself: where it comes or goes, other things are. */
export const holes = (mask: Mask): Mark[] => drawingMarks(mask).map(mark => ({ ...mark, draw() {} }));

const textureOf = ({ shape, picture }: Mask) => (shape === 'picture' ? textures.at(picture) : undefined);
const windowOf = (mask: Mask) => placeAround(mask.node.frame, textureOf(mask));

/** Where one sees through it. */
function openingOf(mask: Mask) {
  if (mask.inverted) return EVERYWHERE;
  const window = windowOf(mask);
  if (mask.shape !== 'drawing') return window;
  return common(window, boxAround(holes(mask).flatMap(({ place }) => corners(place))));
}

export const maskMark = (mask: Mask): Omit<Mark, 'draw'> => ({
  of: mask,
  place: openingOf(mask),
  look: [mask.shape, mask.inverted, textureOf(mask)],
});

/** Shows through the mask what `paintBehind` paints. `stand` has a surface count from the mask's node. */
export function paintThrough(
  mask: Mask,
  surface: Surface,
  part: Box,
  stand: (surface: Surface) => void,
  paintBehind: (surface: Surface, part: Box) => void,
) {
  const { shape, inverted } = mask;
  const { context } = surface;
  const window = windowOf(mask);
  const frame = [window.x, -window.y - window.height, window.width, window.height] as const;

  if (shape === 'box')
    return apart(context, () => {
      stand(surface);
      context.beginPath();
      context.rect(...frame);
      if (inverted) context.rect(-FAR, -FAR, 2 * FAR, 2 * FAR);
      context.clip('evenodd');
      paintBehind(surface, part);
    });

  // A single hole, like that of a lens, needs no surface of its own.
  const [hole, ...others] = mask.shapes;
  if (shape === 'drawing' && !inverted && hole && !hole.stroke && !others.length)
    return apart(context, () => {
      stand(surface);
      context.beginPath();
      context.rect(...frame);
      context.clip();
      outlineShape(hole, context);
      context.clip();
      paintBehind(surface, part);
    });

  const stencil = shape === 'picture' ? (textureOf(mask)?.bitmap as ImageBitmap) : drawnStencil(mask);
  if (!stencil) return inverted ? paintBehind(surface, part) : undefined;
  const layer = layerOf(mask, part.width, part.height);
  const there = { context: layer, left: part.x, top: part.y };
  layer.imageSmoothingQuality = context.imageSmoothingQuality;
  paintBehind(there, part);
  stand(there);
  layer.globalAlpha = 1;
  layer.globalCompositeOperation = inverted ? 'destination-out' : 'destination-in';
  layer.drawImage(stencil, ...frame);
  context.resetTransform();
  context.globalAlpha = 1;
  context.drawImage(layer.canvas, part.x - surface.left, part.y - surface.top);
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
