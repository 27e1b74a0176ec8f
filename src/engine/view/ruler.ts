import { newCanvas } from './canvas.ts';

const ruler = newCanvas(1, 1);

export function textWidth(text: string, font: string) {
  ruler.font = font;
  return ruler.measureText(text).width;
}
