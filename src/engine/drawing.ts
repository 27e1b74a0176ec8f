import { Component } from './component.ts';
import type { Point } from './geometry.ts';
import { made, type Placing, type Plan } from './plan.ts';

export interface Pen {
  /** The colour of the line; closed shapes have none unless they ask for it. */
  stroke?: string;
  width?: number;
  cap?: 'butt' | 'round' | 'square';
  join?: 'bevel' | 'round' | 'miter';
  /** The colour inside. */
  fill?: string;
}

export type Shape = Pen & ({ points: Point[]; closed: boolean } | { centre: Point; radius: number });

/** Lines and shapes in the node's space, one over the other until they are cleared. */
export class Drawing extends Component {
  shapes: Shape[] = [];

  onLoad() {
    // A copied node goes on with a drawing of its own.
    this.shapes = this.shapes.map(shape => ({ ...shape }));
  }

  line(points: Point[], pen: Pen = {}) {
    this.shapes.push({ stroke: '#000000', ...pen, points, closed: false });
  }

  polygon(points: Point[], pen: Pen = { fill: '#000000' }) {
    this.shapes.push({ ...pen, points, closed: true });
  }

  rectangle({ x, y }: Point, width: number, height: number, pen?: Pen) {
    const [left, right, bottom, top] = [x - width / 2, x + width / 2, y - height / 2, y + height / 2];
    const corner = (x: number, y: number) => ({ x, y });
    this.polygon([corner(left, bottom), corner(right, bottom), corner(right, top), corner(left, top)], pen);
  }

  circle(centre: Point, radius: number, pen: Pen = { fill: '#000000' }) {
    this.shapes.push({ ...pen, centre, radius });
  }

  clear() {
    this.shapes = [];
  }
}

/** A surface to draw on from code: `drawing('paper', { size: [600, 600] })`. */
export const drawing = (name: string, placing: Placing = {}, ...children: Plan[]) =>
  made(name, node => node.attach(new Drawing()), placing, children);
