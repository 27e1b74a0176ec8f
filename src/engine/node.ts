import { type Action, countActions, runAction, stopActions } from './actions.ts';
import { forEachAnyway } from './anyway.ts';
import type { Component, ComponentClass } from './component.ts';
import { Emitter } from './events.ts';
import { type Box, boxAround, carry, corners, inverse, join, type Point, type Transform } from './geometry.ts';
import { cancelTimers } from './timers.ts';

/** What levels and gestures remember about a node; each adds its own names. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by those who use it
export interface NodeState {}

/** Who keeps components going while their nodes are alive in the scene. */
interface Keeper {
  wake(component: Component): void;
  rest(component: Component): void;
  end(component: Component): void;
}

let keeper: Keeper;
export function keepComponentsWith(newKeeper: Keeper) {
  keeper = newKeeper;
}

/** The last thing that a node tells. */
export const GONE = 'gone';

/** What a copy has in common with its model. */
// biome-ignore format: a list like this is read in lines
const traits: (keyof Node)[] = [
  'name', 'lists', 'x', 'y', 'givenWidth', 'givenHeight', 'anchorX', 'anchorY', 'scaleX', 'scaleY',
  'rotation', 'opacity', 'color', 'depth', 'clips', 'leastGrip', 'bleeds', 'active',
];

/**
 * A place in the scene: x to the right, y upwards, counted from the parent's anchor; `rotation` in
 * clockwise degrees. Tells "positionChanged", "activeChanged" and "childAdded", and hears touches.
 */
export class Node extends Emitter {
  parent?: Node;
  /** In the order of their places; `layers` is the order in which they are drawn. */
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  state: NodeState = {};
  /** The lists of its scene in which it stands. */
  lists: string[] = [];

  scaleX = 1;
  scaleY = 1;
  rotation = 0;
  anchorX = 0.5;
  anchorY = 0.5;
  /** 0 to 255; it goes for everything below as well. */
  opacity = 255;
  /** Tints pictures, colours words. */
  color = '#ffffff';
  /** Touches and drawing end at its edge, also for all below it. A number rounds its corners, for the eye. */
  clips: boolean | number = false;
  /** To a finger it is at least so wide and high, however small it is shown. With 0 it has to be hit exactly. */
  leastGrip?: number;
  /** Something is to be done to it with two fingers: a second one belongs to it wherever that lands. */
  asksForTwo = false;
  /** Ground that goes along with a finger: wherever one sees it, one means it, and not what stands beside. */
  slides = false;
  /** Also shown beyond the play area, where everything else is cut off: backgrounds, and shades behind panels. */
  bleeds = false;
  /** How it is drawn, beside its place, and only drawn: boxes, touches and rules know nothing of it. In its own space. */
  sway?: Transform;
  destroyed = false;
  /** In the running scene, and not hidden. */
  alive = false;

  private ownX = 0;
  private ownY = 0;
  /** As it was set; `width` is what it came to. */
  givenWidth = 0;
  givenHeight = 0;
  private ownDepth = 0;
  private shown = true;
  private root = false;
  /** It only cuts off the one child that it carries, and stands for that among its siblings. */
  isPane = false;
  /** A component that knows the node's size better than the scene, like a label around its words. */
  sizedBy?: { readonly width: number; readonly height: number };

  constructor(public name = '') {
    super();
  }

  get x() {
    return this.ownX;
  }
  set x(x: number) {
    this.moveTo(x, this.ownY);
  }
  get y() {
    return this.ownY;
  }
  set y(y: number) {
    this.moveTo(this.ownX, y);
  }

  moveTo(x: number, y: number) {
    if (x === this.ownX && y === this.ownY) return;
    this.ownX = x;
    this.ownY = y;
    this.emit('positionChanged');
  }

  get position(): Point {
    return { x: this.ownX, y: this.ownY };
  }
  set position({ x, y }: Point) {
    this.moveTo(x, y);
  }

  get width() {
    return this.sizedBy?.width ?? this.givenWidth;
  }
  set width(width: number) {
    this.givenWidth = width;
  }
  get height() {
    return this.sizedBy?.height ?? this.givenHeight;
  }
  set height(height: number) {
    this.givenHeight = height;
  }

  get scale() {
    return this.scaleX;
  }
  set scale(scale: number) {
    this.scaleX = this.scaleY = scale;
  }

  /** The same turn as `rotation`, counted the other way round. */
  get angle() {
    return -this.rotation;
  }
  set angle(angle: number) {
    this.rotation = -angle;
  }

  get active() {
    return this.shown;
  }
  set active(active: boolean) {
    if (active === this.shown) return;
    this.shown = active;
    this.settle();
    this.emit('activeChanged', active);
  }

  // The tree

  /** Who has the node's place among its siblings. */
  private get stand(): Node {
    return this.parent?.isPane ? this.parent : this;
  }

  get place() {
    const { stand } = this;
    return stand.parent ? stand.parent.children.indexOf(stand) : 0;
  }
  set place(place: number) {
    const { stand } = this;
    const siblings = stand.parent?.children;
    if (!siblings) return;
    siblings.splice(this.place, 1);
    siblings.splice(place < 0 ? siblings.length + 1 + place : place, 0, stand);
  }

  /** Of two siblings the one with the greater depth is drawn over the other. */
  get depth() {
    return this.stand.ownDepth;
  }
  set depth(depth: number) {
    this.stand.ownDepth = depth;
  }

  /** Takes the child from wherever it was, at the same place counted from its new parent. */
  add<Child extends Node>(child: Child, depth = child.depth): Child {
    child.detach();
    child.parent = this;
    child.depth = depth;
    this.children.push(child);
    child.settle();
    this.emit('childAdded', child);
    return child;
  }

  /** Takes the child and leaves it where it is on the screen, as large and as turned as it was. */
  adopt(child: Node) {
    const { a, b, c, d, x, y } = join(inverse(this.toWorld), child.toWorld);
    // What is upside down stays so; a mirror is one from left to right.
    const upright = child.scaleY < 0 ? -1 : 1;
    const side = a * d - b * c < 0 ? -upright : upright;
    child.scaleX = side * Math.hypot(a, b);
    child.scaleY = upright * Math.hypot(c, d);
    child.angle = (Math.atan2(side * b, side * a) * 180) / Math.PI;
    this.add(child);
    child.moveTo(x, y);
  }

  /** Out of the tree, to be added again somewhere. */
  leave() {
    this.detach();
    this.settle();
  }

  private detach() {
    const siblings = this.parent?.children;
    siblings?.splice(siblings.indexOf(this), 1);
    this.parent = undefined;
  }

  /** Out of the tree for good, with everything below it. */
  destroy() {
    if (this.destroyed) return;
    this.leave();
    this.root = false;
    this.settle();
    this.end();
  }

  private end() {
    this.destroyed = true;
    stopActions(this);
    for (const component of this.components) cancelTimers(component);
    forEachAnyway(this.parts(), part => (part instanceof Node ? part.end() : keeper.end(part)));
    this.emit(GONE);
    this.off();
  }

  clear() {
    for (const child of [...this.children]) child.destroy();
  }

  /** Makes this node the whole scene. */
  enterAsScene() {
    this.root = true;
    this.settle();
  }

  get inScene(): boolean {
    return this.parent ? this.parent.inScene : this.root;
  }

  /** Wakes its components or lays them to rest when the branch has appeared or vanished. */
  private settle() {
    const alive = this.shown && (this.parent ? this.parent.alive : this.root);
    if (alive === this.alive) return;
    this.alive = alive;
    forEachAnyway(this.parts(), part => {
      if (part instanceof Node) part.settle();
      else if (this.alive === alive) alive ? keeper.wake(part) : keeper.rest(part);
    });
  }

  /** Its components, and then its children as they are by then. */
  private *parts(): Generator<Component | Node> {
    yield* [...this.components];
    yield* [...this.children];
  }

  /** The node that the path of names leads to: 'wall/door/handle'. */
  find(path: string): Node | undefined {
    let found: Node | undefined = this;
    for (const name of path.split('/')) found = found?.children.find(child => child.name === name);
    return found;
  }

  /** The children as they are drawn, one over the other. */
  get layers(): readonly Node[] {
    const { children } = this;
    const isFlat = children.every(child => child.depth === children[0].depth);
    return isFlat ? children : [...children].sort((a, b) => a.depth - b.depth);
  }

  /** This node and all below it, parents first. */
  *branch(): Generator<Node> {
    yield this;
    for (const child of this.children) yield* child.branch();
  }

  /** The first node of this name below, the nearest to this one. */
  named(name: string): Node | undefined {
    for (let row = this.children.slice(); row.length; row = row.flatMap(node => node.children)) {
      const found = row.find(node => node.name === name);
      if (found) return found;
    }
  }

  attach<C extends Component>(component: C): C {
    component.node = this;
    this.components.push(component);
    if (this.alive) keeper.wake(component);
    return component;
  }

  get<C extends Component>(kind: ComponentClass<C>): C | undefined {
    return this.components.find((component): component is C => component instanceof kind);
  }

  /** The first such component here or below. */
  getBelow<C extends Component>(kind: ComponentClass<C>): C | undefined {
    for (const node of this.branch()) {
      const found = node.get(kind);
      if (found) return found;
    }
  }

  getAllBelow<C extends Component>(kind: ComponentClass<C>): C[] {
    return [...this.branch()].flatMap(node => node.get(kind) ?? []);
  }

  /** The nearest such component here or above. */
  getAbove<C extends Component>(kind: ComponentClass<C>): C | undefined {
    return this.get(kind) ?? this.parent?.getAbove(kind);
  }

  /** A deep copy that hears nobody, does nothing and remembers nothing. */
  copy(): Node {
    const twin = new Node();
    for (const trait of traits) Object.assign(twin, { [trait]: this[trait] });
    for (const component of this.components) {
      const own = Object.assign(Object.create(Object.getPrototypeOf(component)), component);
      twin.attach(own);
      if (component === (this.sizedBy as unknown)) twin.sizedBy = own;
    }
    for (const child of this.children) twin.add(child.copy());
    return twin;
  }

  // Space

  /** From this node's space to its parent's. */
  get toParent(): Transform {
    const turn = (this.rotation * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    return {
      a: cos * this.scaleX,
      b: -sin * this.scaleX,
      c: sin * this.scaleY,
      d: cos * this.scaleY,
      x: this.ownX,
      y: this.ownY,
    };
  }

  /** From this node's space, with its anchor at 0, to the world's. */
  get toWorld(): Transform {
    return this.parent ? join(this.parent.toWorld, this.toParent) : this.toParent;
  }

  /** A point of this node's space as one of the world's. */
  worldPoint(point: Point = { x: 0, y: 0 }) {
    return carry(this.toWorld, point);
  }

  /** A point of the world's as one of this node's space. */
  localPoint(point: Point) {
    return carry(inverse(this.toWorld), point);
  }

  /** A step across the world as one in this node's space. */
  localStep(step: Point) {
    return carry({ ...inverse(this.toWorld), x: 0, y: 0 }, step);
  }

  /** The node's own rectangle, in its own space. */
  get frame(): Box {
    const { width, height } = this;
    return { x: -this.anchorX * width, y: -this.anchorY * height, width, height };
  }

  private boxIn(space: Transform) {
    return boxAround(corners(this.frame).map(corner => carry(space, corner)));
  }

  /** In the parent's space. */
  get box() {
    return this.boxIn(this.toParent);
  }

  get worldBox() {
    return this.boxIn(this.toWorld);
  }

  /** In the world's space, around this node and its active children, and theirs. */
  get worldBoxWithChildren(): Box {
    const inner = this.children.filter(child => child.active).map(child => child.worldBoxWithChildren);
    return boxAround([this.worldBox, ...inner].flatMap(corners));
  }

  // Actions

  run(action: Action, tag?: unknown) {
    runAction(this, action, tag);
  }

  /** Stops what runs under the tag, or everything. */
  stop(tag?: unknown) {
    stopActions(this, tag);
  }

  running(tag?: unknown) {
    return countActions(this, tag);
  }
}
