import { Component } from './component.ts';
import type { Point } from './geometry.ts';
import { type Grid, layout } from './layout.ts';
import type { Node } from './node.ts';
import { made, node, type Placing, type Plan } from './plan.ts';
import { onTheWayDown, type Touch, type TouchEvent, touchKinds, withdraw } from './touches.ts';

/** How much of its speed a gliding list keeps from step to step. */
const GLIDE = 0.95;
/** How much of the way to its place it is pulled in a step. */
const PULL = 0.25;

/**
 * A window ("view") onto a longer "content", moved by a finger or the mouse wheel. A tap reaches what lies in it;
 * a drag along the list takes the touch away from there. Its node tells "scrollEnded" when all has come to rest.
 */
export class ScrollView extends Component {
  sideways = false;
  protected speed = 0;
  private finger?: Touch;
  private dragged = false;
  /** What the finger has moved since the last step. */
  private way = 0;

  get view(): Node {
    return this.node.find('view')!;
  }
  get content(): Node {
    return this.node.find('view/content')!;
  }

  /** How far the content has been moved on from its beginning. */
  get offset() {
    const { view, content, sideways } = this;
    return sideways ? -view.width / 2 - content.x : content.y - view.height / 2;
  }
  set offset(offset: number) {
    const { view, content, sideways } = this;
    if (sideways) content.x = -view.width / 2 - offset;
    else content.y = view.height / 2 + offset;
  }

  /** The nearest offset at which the content fills the view, if there is enough of it. */
  private within(offset: number) {
    const { view, content, sideways } = this;
    const most = sideways ? content.width - view.width : content.height - view.height;
    return Math.max(0, Math.min(most, offset));
  }

  /** The offset at which it would come to rest. */
  protected get rest() {
    return this.within(this.offset);
  }

  onLoad() {
    const { node } = this;
    node.on(onTheWayDown('touchstart'), (event: TouchEvent) => this.hold(event));
    node.on(onTheWayDown('touchmove'), (event: TouchEvent) => this.follow(event));
    node.on(onTheWayDown('touchend'), (event: TouchEvent) => this.release(event));
    node.on(onTheWayDown('touchcancel'), (event: TouchEvent) => this.release(event));
    // Between its entries the list itself is touched.
    for (const kind of touchKinds) node.on(kind, (event: TouchEvent) => event.stop());
    node.on('wheel', ({ x, y }: Point) => this.wheel(this.sideways && Math.abs(x) > Math.abs(y) ? x : y));
  }

  private hold(event: TouchEvent) {
    if (this.finger?.isAtWork) return;
    this.finger = event.touch;
    // A tap on a gliding list only stops it.
    this.dragged = this.speed !== 0;
    if (this.dragged) event.stop();
    this.speed = this.way = 0;
  }

  private follow(event: TouchEvent) {
    const { touch } = event;
    if (touch !== this.finger) return;
    const { x, y } = touch.delta;
    if (!this.dragged) {
      const along = Math.abs(x) > Math.abs(y) === this.sideways;
      if (!along) return void (this.finger = undefined);
      this.dragged = true;
      withdraw(event);
      this.move();
    }
    event.stop();
    const way = this.sideways ? touch.heldBack.x - x : y - touch.heldBack.y;
    const beyond = this.offset !== this.within(this.offset);
    this.offset += beyond ? way / 2 : way;
    this.way += way;
  }

  private release(event: TouchEvent) {
    if (event.touch !== this.finger) return;
    this.finger = undefined;
    if (this.dragged) event.stop();
    this.measure();
    this.letGo();
  }

  /** After the finger has left: it glides on. */
  protected letGo() {
    this.move();
  }

  private measure() {
    this.speed = (this.speed + this.way) / 2;
    this.way = 0;
  }

  protected move() {
    this.cancel();
    this.every(0, () => this.step());
  }

  private step() {
    if (this.finger) return this.measure();
    const pull = this.rest - this.offset;
    this.speed *= pull ? 0.5 : GLIDE;
    this.offset += this.speed + pull * PULL;
    if (Math.abs(this.speed) > 0.3 || Math.abs(pull) > 0.3) return;
    this.speed = 0;
    this.offset = this.rest;
    this.cancel();
    this.node.emit('scrollEnded', this);
  }

  protected wheel(way: number) {
    this.offset = this.within(this.offset + way);
    this.node.emit('scrollEnded', this);
  }
}

/** The window and the content of a list. */
export const windowed = (size: [number, number], sideways: boolean, content: Grid, entries: Plan[]) =>
  node(
    'view',
    { size, clips: true },
    layout(
      'content',
      sideways
        ? { ...content, anchor: [0, 0.5], at: [-size[0] / 2, 0] }
        : { ...content, anchor: [0.5, 1], at: [0, size[1] / 2] },
      ...entries,
    ),
  );

/**
 * A list to scroll: `scrollView('wives', { size: [560, 700], columns: 3, spacing: 16 }, …)`. Its entries are laid out
 * like a `layout`; further ones are added to its `content`. `sideways` scrolls from right to left.
 */
export const scrollView = (
  name: string,
  placing: Placing & Grid & { size: [width: number, height: number]; sideways?: boolean },
  ...entries: Plan[]
) => {
  const { size, sideways = false, columns = sideways ? undefined : 1, rows, spacing, inset } = placing;
  return made(name, node => (node.attach(new ScrollView()).sideways = sideways), placing, [
    windowed(size, sideways, { columns, rows, spacing, inset }, entries),
  ]);
};
