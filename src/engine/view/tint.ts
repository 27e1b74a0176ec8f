import { remember } from '../remember.ts';
import { newCanvas } from './canvas.ts';

type Picture = ImageBitmap | HTMLCanvasElement;

/** A picture that fades from colour to colour keeps only its latest ones. */
const MOST_COLOURS = 8;

/** The picture multiplied with a colour; white leaves it as it is. */
export function tinted(picture: Picture, color: string): Picture {
  if (color === '#ffffff') return picture;
  const tints = remember(tinted, [], () => new WeakMap<Picture, Map<string, HTMLCanvasElement>>());
  const known = tints.get(picture) ?? new Map<string, HTMLCanvasElement>();
  tints.set(picture, known);
  const kept = known.get(color);
  if (kept) return kept;
  const context = newCanvas(picture.width, picture.height);
  const { canvas } = context;
  context.drawImage(picture, 0, 0);
  context.globalCompositeOperation = 'multiply';
  context.fillStyle = color;
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.globalCompositeOperation = 'destination-in';
  context.drawImage(picture, 0, 0);
  if (known.size === MOST_COLOURS) known.delete(known.keys().next().value!);
  known.set(color, canvas);
  return canvas;
}
