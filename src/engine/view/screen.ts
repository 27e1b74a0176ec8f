import { change, takeChange } from '../changes.ts';
import { type Box, boxAround, carry, corners, holds, join, meet, type Point, type Transform } from '../geometry.ts';
import type { Node } from '../node.ts';
import { Shade } from '../panel.ts';
import { AREA, stage } from '../scenes.ts';
import { apart, layerOf } from './canvas.ts';
import { opacityOf, paint } from './paint.ts';
import { playArea } from './playArea.ts';

/** So broad is a soft edge, in design pixels: the frames of most puzzles end before it. */
const SOFT = 20;

/**
 * The page's canvas covers the window; what its padding leaves of it is drawn on. The play area is as large as fits, in
 * the middle.
 */
export class Screen {
  private readonly context: CanvasRenderingContext2D;
  /** Page pixels a design pixel, and where on the canvas the play area's lower left corner lies. */
  scale = 1;
  left = 0;
  bottom = 0;
  private light = 1;

  constructor(readonly canvas: HTMLCanvasElement) {
    this.context = canvas.getContext('2d')!;
    this.fit();
  }

  /** After the window's size or the display's density has changed. */
  fit() {
    const { clientWidth, clientHeight: height } = this.canvas;
    const width = clientWidth - 2 * this.padding;
    this.canvas.width = Math.round(width * devicePixelRatio);
    this.canvas.height = Math.round(height * devicePixelRatio);
    const { scale, left, top } = playArea({ width, height });
    Object.assign(this, { scale, left, bottom: height - top });
    change();
  }

  /** On either side. A window that becomes wider may change nothing else, and then nobody calls `fit`. */
  private get padding() {
    return Number.parseFloat(getComputedStyle(this.canvas).paddingLeft);
  }

  /** The world's point under a place of the page. */
  pointAt({ clientX, clientY }: { clientX: number; clientY: number }): Point {
    return { x: (clientX - this.padding - this.left) / this.scale, y: (this.bottom - clientY) / this.scale };
  }

  /** The place of the page over a point of the world. */
  placeOf({ x, y }: Point): Point {
    return { x: this.padding + this.left + x * this.scale, y: this.bottom - y * this.scale };
  }

  /** Paints anew what may look different now. */
  paint() {
    const changed = takeChange();
    if (!changed) return;
    const { context } = this;
    // The smooth edge of a picture reaches into the next pixel.
    const part = this.pixelsOf(changed, 1);
    apart(context, () => {
      context.resetTransform();
      context.beginPath();
      surround(context, part);
      context.clip();
      this.draw(part);
    });
    // For whoever films the game, or lays something over it.
    this.canvas.dispatchEvent(new Event('painted'));
  }

  /** Everything is cut off at the play area's edge but the nodes that bleed: they run on behind it. */
  private draw(part: Box) {
    const { context, canvas, area } = this;
    const { width, height } = canvas;
    if (!corners(part).every(corner => holds(area, corner)))
      this.renew([{ x: 0, y: 0, width, height }, area], () => this.drawAround());
    this.renew([area], () => paint(stage(), this.world, context));
    if (this.left > 0) this.soften(part);
  }

  private drawAround() {
    let light = 1;
    for (const node of bleeding(stage())) {
      paint(node, join(this.world, node.parent!.toWorld), this.context);
      if (node.get(Shade)) light *= 1 - opacityOf(node);
    }
    if (light !== this.light) this.dim(light);
  }

  /** Where there is room beside the play area, what runs on beyond its edges fades into what lies there. */
  private soften(part: Box) {
    const { x, y, width, height } = this.area;
    const breadth = Math.round(SOFT * this.scale * devicePixelRatio);
    for (const [left, outside] of [
      [x, 0],
      [x + width - breadth, breadth],
    ]) {
      if (!meet(part, { x: left, y, width: breadth, height })) continue;
      const layer = layerOf(this, breadth, height);
      const world = { ...this.world, x: this.world.x - left, y: this.world.y - y };
      for (const node of bleeding(stage())) paint(node, join(world, node.parent!.toWorld), layer);
      const fading = layer.createLinearGradient(outside, 0, breadth - outside, 0);
      fading.addColorStop(0, '#000');
      fading.addColorStop(1, '#0000');
      Object.assign(layer, { globalAlpha: 1, globalCompositeOperation: 'destination-in', fillStyle: fading });
      layer.resetTransform();
      layer.fillRect(0, 0, breadth, height);
      this.context.drawImage(layer.canvas, left, y);
    }
  }

  /** A panel's shade lies beside the game as well: so much light is left there. */
  private dim(light: number) {
    this.light = light;
    this.canvas.style.setProperty('--light', `${light}`);
  }

  /** Paints anew what lies in one of the boxes, but not in two of them. */
  private renew(boxes: Box[], draw: () => void) {
    const { context, canvas } = this;
    apart(context, () => {
      context.resetTransform();
      context.beginPath();
      for (const box of boxes) surround(context, box);
      context.clip('evenodd');
      context.clearRect(0, 0, canvas.width, canvas.height);
      draw();
    });
  }

  private get area() {
    return this.pixelsOf({ x: 0, y: 0, ...AREA });
  }

  /** The canvas's pixels that a part of the world touches, and some more: whole ones, so that no seam shows. */
  private pixelsOf(box: Box, more = 0): Box {
    const { x, y, width, height } = boxAround(corners(box).map(corner => carry(this.world, corner)));
    const [left, top] = [Math.floor(x) - more, Math.floor(y) - more];
    return { x: left, y: top, width: Math.ceil(x + width) + more - left, height: Math.ceil(y + height) + more - top };
  }

  /** Carries the world's points to the canvas's pixels. */
  private get world(): Transform {
    const scale = this.scale * devicePixelRatio;
    return { a: scale, b: 0, c: 0, d: -scale, x: this.left * devicePixelRatio, y: this.bottom * devicePixelRatio };
  }
}

/** Adds the box to the path that is being drawn. */
const surround = (context: CanvasRenderingContext2D, { x, y, width, height }: Box) => context.rect(x, y, width, height);

/** Calls back when the window has another size, and when it has come to a display of another density. */
export function onResized(canvas: HTMLCanvasElement, resized: () => void) {
  new ResizeObserver(resized).observe(canvas);
  const watchDensity = () => {
    const changed = () => {
      resized();
      watchDensity();
    };
    matchMedia(`(resolution: ${devicePixelRatio}dppx)`).addEventListener('change', changed, { once: true });
  };
  watchDensity();
}

/** In the order in which they are drawn. */
function* bleeding(node: Node): Generator<Node> {
  if (!node.active) return;
  if (node.bleeds) yield node;
  else for (const child of node.layers) yield* bleeding(child);
}
