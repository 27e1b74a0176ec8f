import { centre, minus, type Point } from '../geometry.ts';
import type { Node } from '../node.ts';
import { outlinesOf } from '../outlines.ts';
import { stage } from '../scenes.ts';
import { nodeUnder } from '../touches.ts';

/** Whose finger it is: a steady one takes a thing in its middle, and drops it in the middle of its target. */
export class Hand {
  hasDragged = false;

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
    const towards = ({ x, y }: Point) => x * side.x + y * side.y;
    const [edge] = outlinesOf(thing)
      .flat()
      .sort((a, b) => towards(b) - towards(a));
    const way = minus(edge, middle);
    const answering = (part: number) => nodeUnder({ x: middle.x + part * way.x, y: middle.y + part * way.y }, stage());
    const part = [0.7, 0.5, 0.3].find(part => answering(part) === answering(0)) ?? 0;
    return { x: part * way.x, y: part * way.y };
  }

  /** From the middle of a target to where the thing is dropped. */
  get slip(): Point {
    const { x, y } = this.side ?? STEADY;
    return { x: this.beside * x, y: this.beside * y };
  }
}

const STEADY: Point = { x: 0, y: 0 };
