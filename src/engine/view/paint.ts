import { arrive } from '../arrivals.ts';
import { Button } from '../button.ts';
import { type Box, boxOf, common, join, meet, type Transform } from '../geometry.ts';
import { Mask } from '../mask.ts';
import type { Node } from '../node.ts';
import { apart, type Context, type Surface } from './canvas.ts';
import { type Mark, marksOf } from './marks.ts';
import { maskMark, paintThrough } from './painters/mask.ts';

/** Something that is to be seen, as it looks now. */
export interface Sight {
  node: Node;
  opacity: number;
  /** All that its look depends on. */
  look: readonly unknown[];
  /** The screen's pixels that it may fill. */
  box: Box;
  /** It goes on beyond the play area, where everything else is cut off. */
  bleeds: boolean;
  /** How many others are painted before it. */
  order: number;
  /** Draws of it what lies in the part. */
  paint(surface: Surface, part: Box): void;
}

/** How pale a button is that can't be pressed. */
const ASLEEP = 0.5;

/** Around the node's box. `roundRect` is younger than some of the phones that play. */
function outline({ width, height, anchorX, anchorY, clips }: Node, context: Context) {
  const [left, top] = [-anchorX * width, (anchorY - 1) * height];
  const [right, bottom] = [left + width, top + height];
  const radius = clips === true ? 0 : +clips;
  context.beginPath();
  context.moveTo(left + radius, top);
  context.arcTo(right, top, right, bottom, radius);
  context.arcTo(right, bottom, left, bottom, radius);
  context.arcTo(left, bottom, left, top, radius);
  context.arcTo(left, top, right, top, radius);
}

/** The pixels that a box touches, and some more: a smooth edge reaches into the next one. */
export function pixelsOf(box: Box, space: Transform, more = 1): Box {
  const { x, y, width, height } = boxOf(box, space);
  const [left, top] = [Math.floor(x) - more, Math.floor(y) - more];
  return { x: left, y: top, width: Math.ceil(x + width) + more - left, height: Math.ceil(y + height) + more - top };
}

const faulty = new WeakSet<Node>();

/** What fails of a node fails again with every picture, but is told only once: in the next frame, for all else is painted. */
function tell(node: Node, fault: unknown) {
  if (faulty.has(node)) return;
  faulty.add(node);
  arrive(() => {
    throw fault;
  });
}

/** Paints what may fill some of the part, one over the other. */
export function paint(sights: Iterable<Sight>, surface: Surface, part: Box) {
  for (const sight of sights)
    try {
      if (meet(sight.box, part)) sight.paint(surface, part);
    } catch (fault) {
      tell(sight.node, fault);
    }
}

/** Where a node stands: its parent, as it is seen. */
interface Ground {
  space: Transform;
  opacity: number;
  /** Nothing below it is seen outside. */
  bounds: Box;
  bleeds: boolean;
  /** The frame or mask through which it is seen. */
  through?: object;
  /** Those that are seen through the same one. */
  sights: Sight[];
}

/** All that there is to be seen of a scene. `world` carries its points to the screen's pixels. */
export class View {
  /** By what is drawn, in the order in which it is painted. */
  readonly all = new Map<object, Sight>();
  /** Without those that are seen through others: these paint them. */
  readonly sights: Sight[] = [];

  constructor(
    scene: Node,
    world: Transform,
    private readonly area: Box,
    private readonly window: Box,
  ) {
    this.lookAt(scene, { space: world, opacity: 1, bounds: area, bleeds: false, sights: this.sights });
  }

  private lookAt(node: Node, ground: Ground) {
    if (!node.active || node.opacity <= 0 || !node.scaleX || !node.scaleY) return;
    const { width, height, anchorX, anchorY } = node;
    const isAsleep = node.get(Button)?.enabled === false;
    const opacity = ground.opacity * Math.min(1, node.opacity / 255) * (isAsleep ? ASLEEP : 1);
    const space = join(ground.space, node.sway ? join(node.toParent, node.sway) : node.toParent);
    const stance = [space.a, space.b, space.c, space.d, space.x, space.y, opacity, width, height, anchorX, anchorY];
    const bleeds = ground.bleeds || node.bleeds;
    let { through, sights } = ground;
    let bounds = bleeds && ground.bounds === this.area ? this.window : ground.bounds;

    const show = ({ of, place, look }: Omit<Mark, 'draw'>, paint: Sight['paint']) => {
      const box = common(pixelsOf(place, space), bounds);
      if (!(box.width > 0 && box.height > 0)) return;
      if (this.all.has(of))
        throw new Error(
          `A mark on "${node.name}" is "of" the same object as another one, so its changes would be lost`,
        );
      // It may stay as it is, and yet be cut off elsewhere.
      const cut = [box.x, box.y, box.width, box.height, through ?? bleeds];
      const sight = { node, opacity, look: [...stance, ...cut, ...look], box, bleeds, order: this.all.size, paint };
      this.all.set(of, sight);
      sights.push(sight);
      return box;
    };
    const stand = ({ context, left, top }: Surface) => {
      context.setTransform(space.a, space.b, -space.c, -space.d, space.x - left, space.y - top);
      context.globalAlpha = opacity;
    };

    if (node.clips) {
      const inside: Sight[] = [];
      const frame = show({ of: node, place: node.frame, look: [node.clips] }, (surface, part) =>
        apart(surface.context, () => {
          stand(surface);
          outline(node, surface.context);
          surface.context.clip();
          paint(inside, surface, part);
        }),
      );
      if (!frame) return;
      [bounds, through, sights] = [frame, node, inside];
    }
    for (const component of node.components)
      try {
        for (const mark of marksOf(component))
          show(mark, surface => {
            stand(surface);
            mark.draw(surface.context);
          });
      } catch (fault) {
        tell(node, fault);
      }
    const mask = node.get(Mask);
    if (mask) {
      const behind: Sight[] = [];
      const opening = show(maskMark(mask), (surface, part) =>
        paintThrough(mask, surface, common(part, opening!), stand, (surface, part) => paint(behind, surface, part)),
      );
      if (!opening) return;
      [bounds, through, sights] = [opening, mask, behind];
    }
    for (const child of node.layers) this.lookAt(child, { space, opacity, bounds, bleeds, through, sights });
  }
}
