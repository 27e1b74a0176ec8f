import { remember } from '../remember.ts';

export type Context = CanvasRenderingContext2D;

/** What is painted on, and which of the screen's pixels its first one is. */
export interface Surface {
  context: Context;
  left: number;
  top: number;
}

/** A surface beside the screen, to prepare a picture on. */
export function newCanvas(width: number, height: number): Context {
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width));
  canvas.height = Math.max(1, Math.round(height));
  return canvas.getContext('2d')!;
}

/** An empty surface that an owner needs again and again. */
export function layerOf(owner: object, width: number, height: number) {
  const layers = remember(layerOf, [], () => new WeakMap<object, Context>());
  let layer = layers.get(owner);
  if (layer?.canvas.width !== width || layer.canvas.height !== height) {
    layer = newCanvas(width, height);
    layers.set(owner, layer);
  }
  layer.resetTransform();
  layer.globalCompositeOperation = 'source-over';
  layer.clearRect(0, 0, width, height);
  return layer;
}

/** Whatever is set meanwhile, or fails, the surface's settings are as before afterwards. */
export function apart(context: Context, draw: () => void) {
  context.save();
  try {
    draw();
  } finally {
    context.restore();
  }
}

/** Pictures, and all that is prepared beside the screen, are drawn at twice their design size. */
export const DENSITY = 2;
