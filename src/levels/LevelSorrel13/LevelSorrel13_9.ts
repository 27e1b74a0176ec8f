import { Drawing } from '../../engine/drawing.ts';
import {
  type Act,
  click,
  display,
  isCutOff,
  isOn,
  level,
  listen,
  Node,
  nothing,
  OneFinger,
  placeOf,
  right,
  type Spot,
  tap,
  wipe,
  wrong,
} from '../../level/words.ts';

const SIDE = 5;

/** One line through all 25 balls. The black one is only dirty: rubbed clean, it is as white as the others. */
export class LevelSorrel13_9 extends level({
  ballArr: [Node],
  blackBt: Node,
  soot: Node,
  btSprite: Node,
  graphicsCom: Drawing,
}) {
  openTouch() {
    const { ballArr, blackBt, soot, btSprite, graphicsCom } = this;
    /** The balls that are linked, one after the other. */
    let line: Node[] = [];
    /** The one that the stroke goes on from. */
    let from: Node | undefined;

    const isWhite = (ball: Node) => ball !== blackBt || soot.state.isRubOver;
    const areNeighbours = (one: Node, other: Node) => {
      const [a, b] = [one, other].map(ball => ballArr.indexOf(ball));
      const rows = Math.abs(Math.floor(a / SIDE) - Math.floor(b / SIDE));
      return rows + Math.abs((a % SIDE) - (b % SIDE)) === 1;
    };
    const draw = (...ends: Spot[]) => {
      const points = [...line, ...ends].map(placeOf);
      graphicsCom.clear();
      if (points.length > 1) graphicsCom.line(points, { stroke: '#3aa7e8', width: 18, cap: 'round', join: 'round' });
    };
    const link: Act = event => {
      const next = ballArr.find(
        ball => from && areNeighbours(from, ball) && isWhite(ball) && !line.includes(ball) && isOn(event, ball),
      );
      if (!next) return;
      line = line.length ? [...line, next] : [from!, next];
      from = next;
    };

    const start: Act = event => {
      click();
      const canBegin = (ball: Node) => (line.length ? ball === line.slice(-1)[0] : isWhite(ball));
      from = ballArr.find(ball => canBegin(ball) && isOn(event, ball));
    };
    const move: Act = event => {
      if (!from) return;
      link(event);
      draw(...(line.length ? [] : [from]), event);
    };
    const release: Act = event => {
      link(event);
      draw();
      // Who only rubs the black one, or begins anew, has drawn nothing wrong.
      const hasDrawn = from !== undefined;
      from = undefined;
      if (line.length < ballArr.length) return isCutOff(event) || (hasDrawn ? wrong(this.node) : this.lose());
      for (const ball of ballArr) display(ball, 'glad');
      right(this.node);
    };
    const one = new OneFinger().only({
      start,
      move,
      release,
    });
    listen(this.node, one);

    const reset = () => {
      line = [];
      draw();
    };
    tap(btSprite, reset, { at: 'start', shared: true });
    wipe(soot, nothing, { by: blackBt, rest: 127, tap: nothing, shared: true });
  }
}
