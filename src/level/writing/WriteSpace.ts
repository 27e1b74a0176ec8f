import { call, moveTo, scaleTo, sequence, together, turnBy } from '../../engine/actions.ts';
import type { Clip, FrameAnimation } from '../../engine/frameAnimation.ts';
import { type Box, meet, type Point } from '../../engine/geometry.ts';
import type { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { Level } from '../Level.ts';
import { isOut, resized, scaled } from '../mechanics/boxes.ts';

interface Pairs {
  nodeArr1?: Node[];
  nodeArr2?: Node[];
  /** A node doesn't meet itself. */
  ignoreSame?: boolean;
}

/** The picture "girl" on the member `girl`, or ["girl2", "girl"]: another one on it. */
type Shown = string | [picture: string, member: string];

/** What a level shows, and where: pictures, places, boxes, angles, and the shapes of its masks. */
export class WriteSpace extends Level {
  // Pictures out of a table of the catalogue: the level's own bears its name.

  displayImage(table: string, entries: Shown[]) {
    const members = this as unknown as Record<string, Node>;
    for (const entry of entries) {
      const [picture, member] = typeof entry === 'string' ? [entry, entry] : entry;
      this.displayNetWorkSpriteImageWithUrl(this.resUtils[table][picture], members[member]);
    }
  }

  /** One picture on every node; numbered, the first shows "coin1", the next "coin2". */
  displayImageArr(table: string, nodes: Node[], picture: string, numbered = false, start = 1) {
    for (const [index, node] of nodes.entries()) {
      const name = numbered ? `${picture}${index + start}` : picture;
      this.displayNetWorkSpriteImageWithUrl(this.resUtils[table][name], node);
    }
  }

  setImage(table: string, entries: Shown[]) {
    this.displayImage(table, entries);
  }

  setImageArr(...shown: Parameters<WriteSpace['displayImageArr']>) {
    this.displayImageArr(...shown);
  }

  /** The node's own box in the world's space, without what it carries. */
  getBoundingBoxTransformWorld(node: Node) {
    return node.worldBox;
  }

  changeRectByScaleValue(rect: Box, wide = 1, high = 1) {
    return scaled(rect, wide || 1, high || 1);
  }

  changeRectBySizeValue(rect: Box, width = 0, height = 0) {
    return resized(rect, width, height);
  }

  /** Whether one of the nodes meets one of the others; in detail, which two. */
  isIntersectsRect(nodes: Node[], others: Node[]): boolean;
  isIntersectsRect(nodes: Node[], others: Node[], detail: true): [boolean, Node?, Node?];
  isIntersectsRect(nodeArr1: Node[], nodeArr2: Node[], detail = false): boolean | [boolean, Node?, Node?] {
    const { result, targetNodeArr } = this.isIntersectsRect_2({ nodeArr1, nodeArr2, ignoreSame: false });
    return detail ? [result, targetNodeArr[0], targetNodeArr[1]] : result;
  }

  isIntersectsRect_2({ nodeArr1 = [], nodeArr2 = nodeArr1, ignoreSame = true }: Pairs) {
    const pairs = nodeArr1.flatMap(node => nodeArr2.map(other => [node, other]));
    const met = pairs.find(([a, b]) => !(ignoreSame && a === b) && meet(a.worldBox, b.worldBox));
    return { result: met !== undefined, targetNodeArr: met ?? [] };
  }

  /** Whether any of the node lies beyond the play area and the margins around it. */
  isOutScreen({ elementNode = this.node, extraArr: { xValue = 0, yValue = 0 } = {} }: Margins = {}) {
    return isOut(elementNode, xValue, yValue);
  }

  /** Where the node is, in the space of another. */
  convertToNodeAR(node: Node, target = this.node) {
    return target.localPoint(node.worldPoint());
  }

  /** Puts the node at a sibling's place in the order of drawing, or so many places further to the front. */
  setSiblingValue(node: Node, reference: Node, offset = 0) {
    node.place = reference.place + offset;
  }

  /** Parks the node beyond the left edge. */
  add_outside_the_window_left(node: Node, extra = 0) {
    node.x = -(this.node.width + node.width) / 2 - extra;
  }

  add_outside_the_window_right(node: Node, extra = 0) {
    node.x = (this.node.width + node.width) / 2 + extra;
  }

  /** Lays the nodes edge to edge in a row around `offsetX`. */
  alignTitle({ elementArr = [], offsetX = 0 }: { elementArr?: Node[]; offsetX?: number }) {
    let edge = offsetX - elementArr.reduce((sum, node) => sum + node.width, 0) / 2;
    for (const node of elementArr) {
      node.x = edge + node.width / 2;
      edge += node.width;
    }
  }

  /** Lets the node vanish into a place, spinning. */
  absorbAction({ elementNode, dt = 0.5, rotateValue = 1080, scaleValue = 0, movePos, callback }: Absorbing) {
    const { x, y } = movePos ?? { x: 0, y: 0 };
    const vanish = together(turnBy(dt, rotateValue), scaleTo(dt, scaleValue), moveTo(dt, x, y));
    elementNode.run(
      sequence(
        vanish,
        call(() => callback?.()),
      ),
    );
  }

  // Angles are degrees, counterclockwise.

  /** Whether the engine counts a node's rotation the other way round. */
  engineVersion_1xx() {
    return false;
  }

  convertToAngle(radians: number) {
    return (-180 * radians) / Math.PI;
  }

  convertToRadian(degrees: number) {
    return (-degrees * Math.PI) / 180;
  }

  getNodeAngle(node: Node) {
    return node.angle;
  }

  setNodeAngle(node: Node, degrees: number) {
    node.angle = degrees;
  }

  /** What the node's angle would be; it stays as it is. */
  addNodeAgnle(node: Node, degrees: number) {
    return node.angle + degrees;
  }

  addNodeAgnleSelf(node: Node, degrees: number) {
    return (node.angle += degrees);
  }

  changeCorrectAngle(degrees: number) {
    return degrees;
  }

  // Shapes in masks, about points of the world's space; unless they are to add up, the earlier ones go.

  drawCircleInMask(mask: Mask, point: Point, radius: number, clear = true) {
    if (clear) mask.clear();
    mask.circle(mask.node.localPoint(point), radius);
  }

  drawRectInMask(mask: Mask, point: Point, width: number, height: number, clear = true) {
    if (clear) mask.clear();
    mask.rectangle(mask.node.localPoint(point), width, height);
  }

  /** The points are the mask's own, or counted from the centre; they stay shifted by it. */
  drawPolyInMask(mask: Mask, centre?: Point, points: Point[] = [], clear = true) {
    if (points.length < 3) return console.error('数组个数小于3，构不成多边形');
    const { x, y } = centre ? mask.node.localPoint(centre) : { x: 0, y: 0 };
    for (const point of points) Object.assign(point, { x: point.x + x, y: point.y + y });
    if (clear) mask.clear();
    mask.polygon(points.map(point => ({ ...point })));
  }

  /** Changes how a clip of the animation is played. */
  addNetWorkAnimationStateArg(animation: FrameAnimation | undefined, name: string, settings: Partial<Clip>) {
    if (!animation) return void console.log(`${this.levelName}: no animation for "${name}"`);
    animation.set(name, settings);
    return animation;
  }
}

interface Margins {
  elementNode?: Node;
  extraArr?: { xValue?: number; yValue?: number };
}

interface Absorbing {
  elementNode: Node;
  dt?: number;
  /** Clockwise degrees. */
  rotateValue?: number;
  scaleValue?: number;
  /** In the space of the node's parent. */
  movePos?: Point;
  callback?(): void;
}
