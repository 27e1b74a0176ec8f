import type { Component, ComponentClass } from '../component.ts';
import { join, type Transform } from '../geometry.ts';
import { Label } from '../label.ts';
import type { Node } from '../node.ts';
import { Sprite } from '../sprite.ts';
import { byDepth } from '../touches.ts';
import { paintLabel } from './painters/label.ts';
import { paintSprite } from './painters/sprite.ts';

export type Context = CanvasRenderingContext2D;

/**
 * Draws one component. The context's origin is the node's anchor, x to the right and y *downwards*,
 * its opacity is set; every other setting is the painter's to set before use.
 */
export type Painter<C extends Component> = (component: C, context: Context) => void;

const painters = new Map<unknown, Painter<any>>();
function paintWith<C extends Component>(kind: ComponentClass<C>, painter: Painter<C>) {
  painters.set(kind, painter);
}
paintWith(Sprite, paintSprite);
paintWith(Label, paintLabel);

/** A subclass is painted like the class that it extends. */
function painterOf(component: Component): Painter<any> | undefined {
  const kind = component.constructor;
  if (!painters.has(kind)) {
    let base = kind;
    while (base && !painters.has(base)) base = Object.getPrototypeOf(base);
    painters.set(kind, painters.get(base)!);
  }
  return painters.get(kind);
}

function paintNode(node: Node, outer: Transform, outerOpacity: number, context: Context) {
  const opacity = (outerOpacity * node.opacity) / 255;
  if (!node.active || opacity <= 0) return;
  const space = zoomed(join(outer, node.toParent), node.zoom);
  const { a, b, c, d, x, y } = space;
  if (a * d === b * c) return;
  const enter = () => {
    context.setTransform(a, b, -c, -d, x, y);
    context.globalAlpha = opacity;
  };
  if (node.clips) {
    enter();
    context.save();
    context.beginPath();
    context.rect(-node.anchorX * node.width, (node.anchorY - 1) * node.height, node.width, node.height);
    context.clip();
  }
  for (const component of node.components) {
    const painter = painterOf(component);
    if (!painter) continue;
    enter();
    painter(component, context);
  }
  for (const child of byDepth(node.children)) paintNode(child, space, opacity, context);
  if (node.clips) context.restore();
}

const zoomed = (space: Transform, zoom: number) =>
  zoom === 1 ? space : { ...space, a: space.a * zoom, b: space.b * zoom, c: space.c * zoom, d: space.d * zoom };

/** Draws the node and everything below it. The context's transform carries the parent's space, y upwards, to pixels. */
export function paint(node: Node, context: Context) {
  const { a, b, c, d, e: x, f: y } = context.getTransform();
  paintNode(node, { a, b, c, d, x, y }, 1, context);
}
