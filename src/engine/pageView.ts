import { Drawing } from './drawing.ts';
import type { Node } from './node.ts';
import { made, node, type Placing, type Plan } from './plan.ts';
import { ScrollView, windowed } from './scrollView.ts';
import { playTime } from './timers.ts';

/** Seconds after which a wheel that rolls again was pushed anew. */
const PAUSE = 0.15;
/** So many pixels before its place a page has been turned. */
const NEAR = 5;

/** A push on the wheel is one move, though a trackpad rolls on for a second after it, ever more weakly. */
class Push {
  private time = Number.NEGATIVE_INFINITY;
  private force = 0;
  /** The weakest that it has been since it did something. */
  private least = 0;

  /** Told of every step. What comes while the last push still does its work belongs to that. */
  begins(way: number, isAtWork: boolean) {
    const isAnew = playTime() - this.time > PAUSE;
    this.time = playTime();
    if (isAnew || way * this.force < 0) this.force = this.least = 0;
    // A busy browser tells of some steps together.
    this.force += 0.3 * (way - this.force);
    const force = Math.abs(this.force);
    const isStronger = force > 2 * this.least + 4;
    this.least = isAtWork ? force : Math.min(this.least, force);
    return !isAtWork && (isAnew || isStronger);
  }
}

/** Pages side by side, one of them in view. Its node tells "pageChanged". */
export class PageView extends ScrollView {
  sideways = true;
  /** From 0. */
  page = 0;
  private push = new Push();

  get pages(): readonly Node[] {
    return this.content.children;
  }

  turnTo(page: number) {
    this.move();
    const next = Math.max(0, Math.min(this.pages.length - 1, page));
    if (next === this.page) return;
    this.page = next;
    this.node.emit('pageChanged', this);
  }

  /** Puts other pages in place of the old ones, with one of them in view at once. */
  fill(pages: Node[], page = 0) {
    this.cancel();
    this.speed = 0;
    this.content.clear();
    this.page = page;
    for (const each of pages) this.content.add(each);
    this.offset = this.rest;
  }

  protected get rest() {
    return this.page * this.view.width;
  }

  /** A flick turns one page, however fast it was. */
  protected letGo() {
    const ahead = (this.offset + this.speed * 12) / this.view.width - this.page;
    this.turnTo(this.page + Math.sign(Math.round(ahead)));
  }

  protected wheel(way: number) {
    const isTurning = Math.abs(this.offset - this.rest) > NEAR;
    if (this.push.begins(way, isTurning)) this.turnTo(this.page + Math.sign(way));
  }
}

/** One dot for each page of the page view that it stands in. */
class PageDots extends Drawing {
  onLoad() {
    const view = this.node.getAbove(PageView)!;
    view.node.on('pageChanged', () => this.show(view));
    view.content.on('childAdded', () => this.show(view));
    this.show(view);
  }

  private show({ pages, page }: PageView) {
    this.clear();
    if (pages.length < 2) return;
    pages.forEach((_, index) => {
      const x = (index - (pages.length - 1) / 2) * 32;
      this.circle({ x, y: 0 }, index === page ? 9 : 7, { fill: index === page ? '#ff9f1c' : '#e3c9a4' });
    });
  }
}

/**
 * Pages to turn: `pageView('levels', { size: [600, 760], dots: [0, -420] })`. Pages are as large as the view; further
 * ones are added to its `content`. The dots stand at the given place.
 */
export const pageView = (
  name: string,
  placing: Placing & { size: [width: number, height: number]; dots?: [x: number, y: number] },
  ...pages: Plan[]
) =>
  made(name, node => node.attach(new PageView()), placing, [
    windowed(placing.size, true, {}, pages),
    node('dots', { at: placing.dots, with: () => (placing.dots ? [new PageDots()] : []) }),
  ]);
