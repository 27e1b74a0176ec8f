import { Drawing, type Pen } from '../../engine/drawing.ts';
import { distance, holds, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, right, wrong } from '../mechanics/acts.ts';
import { isOn } from '../mechanics/boxes.ts';
import { listen, type Reactions } from '../mechanics/fingers.ts';
import { bearing } from '../mechanics/turn.ts';
import { WriteLevel } from './WriteLevel.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** Where the line from this icon belongs. */
    rightCollider?: Node;
    /** Where it ends. */
    rightGood?: Node;
    /** It was last drawn to where it belongs. */
    rightConnect?: boolean;
  }
}

const always = (act: Act) => act;

/** A line has to be so long before it is seen. */
const SHORTEST = 50;

/** Lines between things, and strokes of a pen. */
export class WriteLines extends WriteLevel {
  /** Where the stroke that is being drawn has been, in the world's space. */
  touchPointArr: Point[] = [];
  /** Templates are deaf to every pen. */
  isFire = false;
  /** Carries what a drawing is compared with, and what is drawn on. */
  declare circleLayer: Node;
  declare graphicsCom: Drawing;

  /**
   * Each icon on the left is to be joined to the one of the same place in the other list, whose members first change
   * places: the first goes to where `initOrderArr` says. The first child of an icon is its line, so long at full size.
   */
  connectionIcon({ leftIconArr, rightIconArr, initOrderArr, lineWidth = 200, ...options }: Connecting) {
    const { extraWinFun = () => true, winCallback = right, endCallback = () => {} } = options;
    const count = leftIconArr.length;
    if (rightIconArr.length !== count) return;
    if (initOrderArr.length !== count) return console.warn(`{输入数组长度不合法--${initOrderArr}}`);
    if (initOrderArr.some(place => place < 0 || place >= count))
      return console.warn(`{数组元素数字不合法--${initOrderArr}}`);

    const places = rightIconArr.map(icon => icon.position);
    for (const [index, icon] of rightIconArr.entries()) icon.position = places[initOrderArr[index]];
    for (const [index, icon] of leftIconArr.entries()) icon.state.rightCollider = rightIconArr[index];
    const detach = (icon: Node) => {
      icon.children[0].active = false;
      Object.assign(icon.state, { rightGood: undefined, rightConnect: false });
    };
    for (const icon of leftIconArr) {
      if (!icon.children.length) return console.warn('没有子节点line');
      detach(icon);
    }

    const stretch = (icon: Node, to: Point) => {
      const [line] = icon.children;
      const end = icon.localPoint(to);
      const length = distance(line, end);
      if (length > SHORTEST) Object.assign(line, { active: true, scaleX: length / lineWidth, scaleY: 1 });
      line.rotation = bearing(line, end);
    };
    let dragged: Node | undefined;
    const start: Act = event => {
      dragged ??= event.current;
    };
    const release = (event: TouchEvent) => {
      if (!dragged) return;
      const icon = dragged;
      const { state } = icon;
      dragged = undefined;
      state.rightGood = [...rightIconArr].reverse().find(other => isOn(event, other));
      state.rightConnect = isOn(event, state.rightCollider!);
      if (state.rightGood) stretch(icon, state.rightGood.worldPoint());
      else detach(icon);
      endCallback(event, icon);
      if (!leftIconArr.every(({ state }) => state.rightGood)) return;
      if (extraWinFun() && leftIconArr.every(({ state }) => state.rightConnect)) return winCallback(event);
      wrong(event);
      for (const icon of leftIconArr) detach(icon);
    };
    for (const icon of leftIconArr) listen(icon, { start }, { shared: true });
    const move: Act = ({ touch }) => dragged && stretch(dragged, touch.location);
    listen(this.node, { move, release }, { shared: true });
  }

  /** Something is drawn with one stroke; it is right when every check node was touched, or when the level says so. */
  drawnSuitableGraphics({ elementNode = this.node, graphicsCom, checkNodeArr = [], ...options }: Drawn) {
    const { winCallback = nothing, isQualifiedCallback = () => this.isDrawn(checkNodeArr) } = options;
    this.drawStroke(elementNode, graphicsCom, {
      start: () => graphicsCom.clear(),
      release(event) {
        if (isQualifiedCallback()) winCallback(event);
        graphicsCom.clear();
      },
    });
  }

  /** The same for a shape that may lie a little beside its template. The drawing stays. */
  drawnSuitableGraphics_1({ elementNode = this.node, graphicsCom = this.graphicsCom, ...options }: Traced) {
    const { checkNodeArr = [], endCallback = () => {}, dis = 30 } = options;
    const fits = () => {
      if (!this.touchPointArr.length) return false;
      const { x, y } = graphicsCom.node.parent!.localPoint(this.touchPointArr[0]);
      return [
        [x - dis, y],
        [x + dis, y],
        [x, y - dis],
        [x, y + dis],
      ].some(([x, y]) => {
        this.circleLayer.moveTo(x, y);
        return this.isDrawn(checkNodeArr);
      });
    };
    const unlessFired =
      (act: Act): Act =>
      event => {
        if (!this.isFire) act(event);
      };
    this.drawStroke(elementNode, graphicsCom, { release: event => endCallback(event, fits()) }, unlessFired);
  }

  private isDrawn = (checkNodes: Node[]) =>
    checkNodes.every(node => this.touchPointArr.some(point => holds(node.worldBox, point)));

  private drawStroke(
    elementNode: Node,
    graphics: Drawing,
    { start = nothing, release = nothing }: Reactions,
    heard = always,
  ) {
    const inNode = (point: Point) => elementNode.localPoint(point);
    this.touchPointArr = [];
    this.clickTarget({
      elementNode,
      singlePoint: true,
      oneFinger: true,
      limitedRange: 'callback',
      endType: 'userCallback',
      startCallback: heard(event => {
        start(event);
        this.touchPointArr.push(event.touch.location);
      }),
      moveCallback: heard(({ touch }) => {
        if (!this.touchPointArr.length) return;
        graphics.line([inNode(touch.previous), inNode(touch.location)]);
        this.touchPointArr.push(touch.location);
      }),
      endCallback: heard(event => {
        release(event);
        this.touchPointArr = [];
      }),
    });
  }

  /** One line between two points of the play area; what was drawn before stays. */
  drawLine({ graphicsNode, prePointPos, currentPointPos, ...options }: Line) {
    const { lineCap: cap = 'round', lineJoin: join = 'round', lineWidth: width = 10 } = options;
    const { strokeColor: stroke = '#000000' } = options;
    const there = (point: Point) => graphicsNode.localPoint(this.node.worldPoint(point));
    graphicsNode.get(Drawing)?.line([there(prePointPos), there(currentPointPos)], { cap, join, stroke, width });
  }

  clearLine(node: Node) {
    node.get(Drawing)?.clear();
  }
}

interface Connecting {
  leftIconArr: Node[];
  rightIconArr: Node[];
  initOrderArr: number[];
  lineWidth?: number;
  /** What else has to be so. */
  extraWinFun?(): boolean;
  /** Without it the level is won. */
  winCallback?: Act;
  /** After every line that was drawn. */
  endCallback?(event: TouchEvent, icon: Node): void;
}

interface Drawn {
  elementNode?: Node;
  graphicsCom: Drawing;
  checkNodeArr?: Node[];
  winCallback?: Act;
  /** Decides alone whether the drawing is right. */
  isQualifiedCallback?(): boolean;
}

interface Traced {
  elementNode?: Node;
  graphicsCom?: Drawing;
  checkNodeArr?: Node[];
  endCallback?(event: TouchEvent, fits: boolean): void;
  /** How far beside its template it is looked for. */
  dis?: number;
}

interface Line {
  graphicsNode: Node;
  prePointPos: Point;
  currentPointPos: Point;
  lineCap?: Pen['cap'];
  lineJoin?: Pen['join'];
  strokeColor?: string;
  lineWidth?: number;
}
