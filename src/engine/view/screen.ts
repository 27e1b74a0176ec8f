import { type Box, common, corners, holds, meet, type Point, type Transform } from '../geometry.ts';
import { Shade } from '../panel.ts';
import { forgetAll } from '../remember.ts';
import { AREA, stage } from '../scenes.ts';
import { apart, layerOf, type Surface } from './canvas.ts';
import { changedParts } from './changes.ts';
import { paint, pixelsOf, type Sight, View } from './paint.ts';
import { playArea } from './playArea.ts';

/** So broad is a soft edge, in design pixels: the frames of most puzzles end before it. */
const SOFT = 20;

/**
 * The page's canvas covers the window; what its padding leaves of it is drawn on. The play area is as large as fits, in
 * the middle.
 */
export class Screen {
  private readonly surface: Surface;
  /** Page pixels a design pixel, and where on the canvas the play area's lower left corner lies. */
  scale = 1;
  left = 0;
  bottom = 0;
  private light = 1;
  /** What is painted there. */
  private shown: View['all'] = new Map();

  constructor(readonly canvas: HTMLCanvasElement) {
    this.surface = { context: canvas.getContext('2d')!, left: 0, top: 0 };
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
    // The canvas is empty now.
    this.shown = new Map();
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

  /** Paints what looks different from the last time. */
  paint() {
    const { canvas, area } = this;
    const { width, height } = canvas;
    const view = new View(stage(), this.world, area, { x: 0, y: 0, width, height });
    const parts = changedParts(this.shown, view.all);
    if (!parts.length) return;
    // Pictures that shrink to less than half need the careful way; the quick one is as good for all others.
    this.surface.context.imageSmoothingQuality = this.world.a < 1 ? 'high' : 'low';
    this.dim(view.sights);
    for (const part of parts) this.renew(view.sights, part);
    this.shown = view.all;
    // For whoever films the game, or lays something over it.
    canvas.dispatchEvent(new Event('painted'));
  }

  /** Everything is cut off at the play area's edge but what bleeds: that runs on behind it. */
  private renew(sights: Sight[], part: Box) {
    const { area, surface } = this;
    const { context } = surface;
    const bleeding = sights.filter(({ bleeds }) => bleeds);
    this.within([part], () => {
      context.clearRect(part.x, part.y, part.width, part.height);
      if (!corners(part).every(corner => holds(area, corner)))
        this.within([part, area], () => paint(bleeding, surface, part));
      this.within([area], () => paint(sights, surface, part));
      if (this.left > 0) this.soften(bleeding, part);
    });
  }

  /** Where there is room beside the play area, what runs on beyond its edges fades into what lies there. */
  private soften(bleeding: Sight[], part: Box) {
    const { x, y, width, height } = this.area;
    const breadth = Math.round(SOFT * this.scale * devicePixelRatio);
    for (const [left, outside] of [
      [x, 0],
      [x + width - breadth, breadth],
    ]) {
      const edge = { x: left, y, width: breadth, height };
      if (!meet(part, edge)) continue;
      const layer = layerOf(this, breadth, height);
      paint(bleeding, { context: layer, left, top: y }, common(part, edge));
      const fading = layer.createLinearGradient(outside, 0, breadth - outside, 0);
      fading.addColorStop(0, '#000');
      fading.addColorStop(1, '#0000');
      Object.assign(layer, { globalAlpha: 1, globalCompositeOperation: 'destination-in', fillStyle: fading });
      layer.resetTransform();
      layer.fillRect(0, 0, breadth, height);
      this.surface.context.drawImage(layer.canvas, left, y);
    }
  }

  /** A panel's shade lies beside the game as well: so much light is left there. */
  private dim(sights: Sight[]) {
    const light = sights.reduce((light, { node, opacity }) => (node.get(Shade) ? light * (1 - opacity) : light), 1);
    if (light === this.light) return;
    this.light = light;
    this.canvas.style.setProperty('--light', `${light}`);
  }

  /** Draws only what lies in one of the boxes, but not in two of them. */
  private within(boxes: Box[], draw: () => void) {
    const { context } = this.surface;
    apart(context, () => {
      context.resetTransform();
      context.beginPath();
      for (const { x, y, width, height } of boxes) context.rect(x, y, width, height);
      context.clip('evenodd');
      draw();
    });
  }

  private get area() {
    return pixelsOf({ x: 0, y: 0, ...AREA }, this.world, 0);
  }

  /** Carries the world's points to the canvas's pixels. */
  private get world(): Transform {
    const scale = this.scale * devicePixelRatio;
    return { a: scale, b: 0, c: 0, d: -scale, x: this.left * devicePixelRatio, y: this.bottom * devicePixelRatio };
  }
}

/**
 * Calls back when the screen has to be fitted anew: the window has another size, has come to a display of another density,
 * or the browser may have lost what was painted.
 */
export function onUnfit(canvas: HTMLCanvasElement, fit: () => void) {
  // What was prepared beside the screen is lost together with it.
  const renew = () => {
    forgetAll();
    fit();
  };
  new ResizeObserver(fit).observe(canvas);
  canvas.addEventListener('contextrestored', renew);
  document.addEventListener('visibilitychange', () => document.hidden || renew());
  const watchDensity = () => {
    const changed = () => {
      fit();
      watchDensity();
    };
    matchMedia(`(resolution: ${devicePixelRatio}dppx)`).addEventListener('change', changed, { once: true });
  };
  watchDensity();
}
