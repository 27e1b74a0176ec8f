import { type Context, newCanvas } from './canvas.ts';

let ruler: Context | undefined;

/** Chinese letters and their marks are as wide as they are high, in every face. */
const SQUARE = /^[\u3001-\u30ff\u4e00-\u9fff\uff01-\uff5e]+$/;

/** To measure takes a browser its time, above all for letters that it has not drawn yet. */
export function textWidth(text: string, font: string) {
  if (SQUARE.test(text)) return text.length * Number.parseFloat(font.replace('bold ', ''));
  ruler ??= newCanvas(1, 1);
  ruler.font = font;
  return ruler.measureText(text).width;
}
