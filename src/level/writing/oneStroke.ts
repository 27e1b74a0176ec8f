import { fadeIn, fadeOut } from '../../engine/actions.ts';
import type { Button } from '../../engine/button.ts';
import { distance, holds, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { type Act, right, wrong } from '../mechanics/acts.ts';
import { isOn } from '../mechanics/boxes.ts';
import { listen, OneFinger } from '../mechanics/fingers.ts';
import type { WriteLines } from './WriteLines.ts';

export interface Tracing {
  /** The character on show. */
  zi_content: string;
  /** The names of the parts that hide in it, with commas between them. */
  child: string;
  /** The points of each part, in a square with y downwards. */
  points: Point[][];
  /** In this node's space strokes are compared with the parts. */
  content: Node;
  /** What can be drawn on. */
  frame: Node;
  /** What is drawn on. */
  graphicsNode: Node;
  contentLab: Label;
  /** Shows the name of a part when it is found. */
  rightLab: Label;
  /** At least four places for parts that were found; the first child of each shows the name. */
  boxs: Node[];
  /** Hands the stroke in. */
  button: Button;
  /** How the square lies on the character, and how far beside it a stroke may lie. */
  errorValueData?: { xProport: number; yProport: number; xDis: number; yDis: number; r: number; errorValue: number };
}

const required = [
  ...['zi_content', 'child', 'points', 'content', 'frame', 'graphicsNode'],
  ...['contentLab', 'rightLab', 'boxs', 'button'],
] as (keyof Tracing)[];

const square = { xProport: 0.8, yProport: 0.8, xDis: 0, yDis: -80, r: 375, errorValue: 60 };
/** So many parts have to be found. */
const ENOUGH = 4;

/** Parts of a character hide in it; four of them have to be traced, each with one stroke. */
export function oneStroke(level: WriteLines, tracing: Tracing) {
  const missing = required.find(name => !tracing[name]);
  if (missing) return console.warn(`oneStroke: ${missing}`);
  const { frame, content, graphicsNode, contentLab, rightLab, boxs, button } = tracing;
  const { xProport, yProport, xDis, yDis, r, errorValue } = tracing.errorValueData ?? square;
  const parts = tracing.child.split(',').map((name, index) => ({
    name,
    way: tracing.points[index].map(({ x, y }) => ({
      x: r + (x - r) * xProport + xDis,
      y: yDis - r - (y - r) * yProport,
    })),
  }));
  const found: string[] = [];
  const pen = new OneFinger();
  let stroke: Point[] = [];
  let showing = false;

  const reset = () => {
    showing = false;
    stroke = [];
    level.clearLine(graphicsNode);
    contentLab.node.opacity = graphicsNode.opacity = 255;
    rightLab.node.opacity = 0;
  };
  const untilEnough =
    (act: Act): Act =>
    event => {
      if (found.length < ENOUGH) act(event);
    };

  /** A step too long, or one that leaves the frame, is not drawn: the stroke waits for the finger to come back. */
  const draw = (point: Point) => {
    const last = stroke.slice(-1)[0];
    const length = distance(last, point);
    const between = (part: number) => ({
      x: last.x + (point.x - last.x) * part,
      y: last.y + (point.y - last.y) * part,
    });
    const inFrame = [0.2, 0.4, 0.6, 0.8, 1].every(part =>
      holds(frame.worldBoxWithChildren, level.node.worldPoint(between(part))),
    );
    if (length <= 10 || length >= 50 || !inFrame) return;
    stroke.push(point);
    level.drawLine({ graphicsNode, prePointPos: last, currentPointPos: point, lineWidth: 20 });
  };

  const fits = (way: Point[], drawn: Point[]) =>
    distance(way[0], drawn[0]) <= errorValue &&
    way.slice(0, -1).every(point => drawn.some(other => distance(point, other) < errorValue)) &&
    distance(way.slice(-1)[0], drawn.slice(-1)[0]) <= errorValue;

  const judge = () => {
    if (stroke.length <= 3) return reset();
    if (showing) return;
    showing = true;
    const drawn = stroke.map(point => content.localPoint(level.node.worldPoint(point)));
    const left = parts.filter(({ name }) => !found.includes(name));
    const part = left.find(({ way }) => fits(way, drawn)) ?? left.find(({ way }) => fits(way, [...drawn].reverse()));
    if (part) return show(part.name);
    reset();
    wrong(button.node);
  };

  const show = (name: string) => {
    const slot = boxs[found.length];
    found.push(name);
    slot.active = true;
    slot.children[0].getBelow(Label)!.text = rightLab.text = name;
    graphicsNode.active = false;
    contentLab.node.run(fadeOut(0.5));
    rightLab.node.run(fadeIn(0.5));
    level.after(1.5, () => {
      reset();
      graphicsNode.active = true;
    });
    if (found.length === ENOUGH) right(button.node, 1.5);
  };

  contentLab.text = tracing.zi_content;
  for (const box of boxs) box.active = false;
  reset();
  button.handler = judge;
  listen(
    frame,
    pen.only({
      start: untilEnough(event => {
        if (!isOn(event, frame)) return;
        reset();
        stroke = [level.node.localPoint(event.touch.location)];
      }),
      move: untilEnough(event => stroke.length && draw(level.node.localPoint(event.touch.location))),
      release: untilEnough(() => stroke.length < 2 && reset()),
    }),
  );
}
