import { centre, minus, type Point } from '../geometry.ts';
import type { Node } from '../node.ts';
import { stage } from '../scenes.ts';
import { extentOf, silhouettesOf } from '../silhouettes.ts';
import { nodeUnder } from '../touches.ts';

/** Whose finger it is: a steady one takes a thing in its middle, and drops it in the middle of its target. */
export class Hand {
  hasDragged = false;
  /** Before they lift, the system takes its fingers away. */
  isCutOff = false;

  /** Another one takes hold of things towards this side, and lets go of them so many pixels beside the middle. */
  constructor(
    private side?: Point,
    private beside = 0,
  ) {}

  /** From the thing's middle: most of the way to where one sees it end, if nothing else lies in front there. */
  gripOn(thing: Node): Point {
    this.hasDragged = true;
    const { side } = this;
    if (!side) return STEADY;
    const middle = centre(thing.worldBox);
    const seen = extentOf(silhouettesOf(thing));
    const { x, y } = centre(seen);
    const answering = (point: Point) => nodeUnder(point, stage());
    const edges = [0.7, 0.5, 0.3].map(part => ({
      x: x + (side.x * part * seen.width) / 2,
      y: y + (side.y * part * seen.height) / 2,
    }));
    return minus(edges.find(edge => answering(edge) === answering(middle)) ?? middle, middle);
  }

  /** From the middle of a thing so wide to where it begins to rub it: there, or as many pixels beside it. */
  aside(width: number) {
    this.hasDragged = true;
    return this.side ? this.side.x * (width / 2 + this.beside) : 0;
  }

  /** From the middle of a target to where the thing is dropped. */
  get slip(): Point {
    const { x, y } = this.side ?? STEADY;
    return { x: this.beside * x, y: this.beside * y };
  }
}

const STEADY: Point = { x: 0, y: 0 };
