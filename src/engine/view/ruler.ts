import { newCanvas } from './canvas.ts';

const ruler = newCanvas(1, 1);

/** Chinese letters and their marks are as wide as they are high, in every face. */
const SQUARE = /^[\u3001-\u30ff\u4e00-\u9fff\uff01-\uff5e]+$/;

/** To measure takes a browser its time, above all for letters that it has not drawn yet. */
export function textWidth(text: string, font: string) {
  if (SQUARE.test(text)) return text.length * Number.parseFloat(font.replace('bold ', ''));
  ruler.font = font;
  return ruler.measureText(text).width;
}
