import type { Drawing, Shape } from '../../drawing.ts';
import type { Context } from '../canvas.ts';
import type { Painter } from '../paint.ts';

export const paintDrawing: Painter<Drawing> = ({ shapes }, context) => {
  for (const shape of shapes) drawShape(shape, context);
};

/** Around the context's origin; shapes count upwards. */
export function drawShape(shape: Shape, context: Context) {
  context.beginPath();
  if ('points' in shape) for (const { x, y } of shape.points) context.lineTo(x, -y);
  else context.arc(shape.centre.x, -shape.centre.y, shape.radius, 0, 2 * Math.PI);
  if ('points' in shape && shape.closed) context.closePath();
  if (shape.fill) {
    context.fillStyle = shape.fill;
    context.fill();
  }
  if (shape.stroke) {
    context.strokeStyle = shape.stroke;
    context.lineWidth = shape.width ?? 10;
    context.lineCap = shape.cap ?? 'round';
    context.lineJoin = shape.join ?? 'round';
    context.stroke();
  }
}
