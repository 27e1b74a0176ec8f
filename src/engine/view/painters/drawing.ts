import type { Drawing, Shape } from '../../drawing.ts';
import { type Box, boxAround, corners, widened } from '../../geometry.ts';
import { remember } from '../../remember.ts';
import type { Context } from '../canvas.ts';
import type { Mark } from '../marks.ts';

/** Lines that ask for nothing else are so broad. */
const BROAD = 10;

/** A finger leaves thousands of lines behind: so many become one mark. */
const BUNCH = 50;

/** No shape ever changes: others take its place. */
const markOf = (shapes: Shape[]): Mark => ({
  of: shapes[0],
  place: boxAround(shapes.map(placeOf).flatMap(corners)),
  look: [shapes.length],
  draw(context) {
    for (const shape of shapes) drawShape(shape, context);
  },
});

export function drawingMarks({ shapes }: Drawing): Mark[] {
  const bunches = remember(shapes, [], (): Mark[] => []);
  const bunched = () => bunches.length * BUNCH;
  while (shapes.length >= bunched() + BUNCH) bunches.push(markOf(shapes.slice(bunched(), bunched() + BUNCH)));
  return [...bunches, ...shapes.slice(bunched()).map(shape => remember(shape, [], () => markOf([shape])))];
}

/** All that it covers, with its line. */
function placeOf(shape: Shape): Box {
  const { stroke, width = BROAD } = shape;
  const inside =
    'points' in shape ? boxAround(shape.points) : widened({ ...shape.centre, width: 0, height: 0 }, shape.radius);
  // The corner of a line lies further out than half its breadth.
  return stroke ? widened(inside, width) : inside;
}

/** Begins its path, around the context's origin; shapes count upwards. */
export function outlineShape(shape: Shape, context: Context) {
  context.beginPath();
  if ('points' in shape) for (const { x, y } of shape.points) context.lineTo(x, -y);
  else context.arc(shape.centre.x, -shape.centre.y, shape.radius, 0, 2 * Math.PI);
  if ('points' in shape && shape.closed) context.closePath();
}

export function drawShape(shape: Shape, context: Context) {
  outlineShape(shape, context);
  if (shape.fill) {
    context.fillStyle = shape.fill;
    context.fill();
  }
  if (shape.stroke) {
    context.strokeStyle = shape.stroke;
    context.lineWidth = shape.width ?? BROAD;
    context.lineCap = shape.cap ?? 'round';
    context.lineJoin = shape.join ?? 'round';
    context.stroke();
  }
}
