import type { Transform } from '../../geometry.ts';
import type { Mask } from '../../mask.ts';
import { remember } from '../../remember.ts';
import { textures } from '../../textures.ts';
import { type Context, DENSITY, newCanvas } from '../canvas.ts';
import { drawShape } from './drawing.ts';

/** Further than anything lies from a mask. */
const FAR = 1e4;

/** Shows through the mask what `paintChildren` paints. `space` carries the mask's node to pixels. */
export function paintThrough(
  mask: Mask,
  space: Transform,
  context: Context,
  paintChildren: (context: Context) => void,
) {
  const { node, shape, inverted } = mask;
  const { width, height } = node;
  const frame = [-node.anchorX * width, (node.anchorY - 1) * height, width, height] as const;
  const enter = (context: Context) => context.setTransform(space.a, space.b, -space.c, -space.d, space.x, space.y);

  if (shape === 'box') {
    context.save();
    enter(context);
    context.beginPath();
    context.rect(...frame);
    if (inverted) context.rect(-FAR, -FAR, 2 * FAR, 2 * FAR);
    context.clip('evenodd');
    paintChildren(context);
    return context.restore();
  }

  const stencil = shape === 'picture' ? (textures.at(mask.picture)?.bitmap as ImageBitmap) : drawnStencil(mask);
  if (!stencil) return inverted ? paintChildren(context) : undefined;
  const layer = takeLayer(context.canvas);
  paintChildren(layer);
  enter(layer);
  layer.globalAlpha = 1;
  layer.globalCompositeOperation = inverted ? 'destination-out' : 'destination-in';
  layer.drawImage(stencil, ...frame);
  context.resetTransform();
  context.globalAlpha = 1;
  context.drawImage(layer.canvas, 0, 0);
  layers.push(layer);
}

/** Surfaces as large as the screen; masks within masks need several. */
const layers: Context[] = [];

function takeLayer({ width, height }: HTMLCanvasElement) {
  const layer = layers.pop();
  if (layer?.canvas.width !== width || layer.canvas.height !== height) return newCanvas(width, height);
  layer.resetTransform();
  layer.globalCompositeOperation = 'source-over';
  layer.clearRect(0, 0, width, height);
  return layer;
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
