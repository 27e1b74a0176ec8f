import { Drawing } from '../../engine/drawing.ts';
import {
  type Act,
  display,
  level,
  listen,
  Node,
  OneFinger,
  overlap,
  placeOf,
  right,
  scaled,
  wrong,
} from '../../level/words.ts';

/** A step of the finger is followed by no more than so many pixels at a time: a quick one misses no star. */
const STRIDE = 12;

/** Five lanterns and a star on each way between them: one string of light along all ways, and along none twice. */
export class LevelPell8_101 extends level({
  graphics: Drawing,
  button: Node,
  points: Node,
  redPoints: Node,
  role: Node,
}) {
  openTouch() {
    const { graphics, button: pen, redPoints } = this;
    const stars = this.points.children;
    const [tip] = pen.children;
    const passed = new Set<Node>();
    /** The lanterns that the string hangs on, one after the other. */
    let hung: Node[] = [];
    /** What lies under the pen already. */
    const under = new Set<Node>();

    const draw = (...loose: Node[]) => {
      graphics.clear();
      const string = [...hung, ...loose].map(({ position }) => position);
      if (string.length > 1) graphics.line(string, { stroke: '#ffd34d', width: 10, cap: 'round', join: 'round' });
    };
    const beginAnew = () => {
      for (const star of passed) display(star, 'point');
      for (const lantern of hung) display(lantern, 'red');
      passed.clear();
      under.clear();
      hung = [];
      pen.active = false;
      draw();
    };
    /** What the pen has just come upon. */
    const met = (things: Node[]) =>
      things.filter(thing => {
        const known = under.has(thing);
        if (overlap(tip, thing)) under.add(thing);
        // Who only wavers beside it hasn't left it.
        else if (!overlap(scaled(tip.worldBox, 3), thing)) under.delete(thing);
        return !known && under.has(thing);
      });
    const tear: Act = event => {
      beginAnew();
      wrong(event);
    };

    const goOn: Act = event => {
      for (const star of met(stars)) {
        if (passed.has(star)) return tear(event);
        passed.add(star);
        display(star, 'lit');
      }
      for (const lantern of met(redPoints.children)) {
        if (lantern === hung.slice(-1)[0]) return tear(event);
        hung.push(lantern);
        display(lantern, 'glowing');
        if (passed.size < stars.length || new Set(hung).size < redPoints.children.length) continue;
        draw();
        pen.active = false;
        display(this.role, 'glad');
        return right(event, 1.55);
      }
      draw(pen);
    };

    const start: Act = event => {
      const { x, y } = placeOf(event);
      pen.moveTo(x, y);
      pen.active = true;
      goOn(event);
    };
    const move: Act = event => {
      const { x, y } = event.touch.delta;
      const strides = Math.ceil(Math.hypot(x, y) / STRIDE);
      // Whose string has torn has to lift the finger first.
      for (let left = strides; left > 0 && pen.active; left--) {
        pen.moveTo(pen.x + x / strides, pen.y + y / strides);
        goOn(event);
      }
    };
    const one = new OneFinger().only({
      start,
      move,
      release: beginAnew,
    });
    listen(this.node, one);
  }
}
