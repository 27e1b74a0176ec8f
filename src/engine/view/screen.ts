import { join, type Point, type Transform } from '../geometry.ts';
import type { Node } from '../node.ts';
import { Shade } from '../panel.ts';
import { AREA, stage } from '../scenes.ts';
import { apart, layerOf } from './canvas.ts';
import { opacityOf, paint } from './paint.ts';
import { playArea } from './playArea.ts';

/** So broad is a soft edge, in design pixels: the frames of most puzzles end before it. */
const SOFT = 20;

type Rectangle = [left: number, top: number, width: number, height: number];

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

  paint() {
    this.draw();
    // For whoever films the game, or lays something over it.
    this.canvas.dispatchEvent(new Event('painted'));
  }

  /** Everything is cut off at the play area's edge but the nodes that bleed: they run on behind it. */
  private draw() {
    const { context, canvas } = this;
    const whole: Rectangle = [0, 0, canvas.width, canvas.height];
    let light = 1;
    this.renew([whole, this.area], () => {
      for (const node of bleeding(stage())) {
        paint(node, join(this.world, node.parent!.toWorld), context);
        if (node.get(Shade)) light *= 1 - opacityOf(node);
      }
    });
    this.renew([this.area], () => paint(stage(), this.world, context));
    if (this.left > 0) this.soften();
    if (light !== this.light) this.dim(light);
  }

  /** Where there is room beside the play area, what runs on beyond its edges fades into what lies there. */
  private soften() {
    const [x, y, width, height] = this.area;
    const breadth = Math.round(SOFT * this.scale * devicePixelRatio);
    for (const [left, outside] of [
      [x, 0],
      [x + width - breadth, breadth],
    ]) {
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

  /** Paints anew what lies in one of the rectangles, but not in two of them. */
  private renew(rectangles: Rectangle[], draw: () => void) {
    const { context, canvas } = this;
    apart(context, () => {
      context.resetTransform();
      context.beginPath();
      for (const rectangle of rectangles) context.rect(...rectangle);
      context.clip('evenodd');
      context.clearRect(0, 0, canvas.width, canvas.height);
      draw();
    });
  }

  /** The canvas's pixels that the play area touches, left, top, width and height: whole ones, so that no seam shows. */
  private get area(): Rectangle {
    const { left, bottom, scale } = this;
    const [x, y] = [left, bottom - AREA.height * scale].map(edge => Math.floor(edge * devicePixelRatio));
    const [right, foot] = [left + AREA.width * scale, bottom].map(edge => Math.ceil(edge * devicePixelRatio));
    return [x, y, right - x, foot - y];
  }

  /** Carries the world's points to the canvas's pixels. */
  private get world(): Transform {
    const scale = this.scale * devicePixelRatio;
    return { a: scale, b: 0, c: 0, d: -scale, x: this.left * devicePixelRatio, y: this.bottom * devicePixelRatio };
  }
}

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
