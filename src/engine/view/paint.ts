import { Button } from '../button.ts';
import type { Component, ComponentClass } from '../component.ts';
import { Drawing } from '../drawing.ts';
import { EditBox } from '../editBox.ts';
import { join, type Transform } from '../geometry.ts';
import { Label } from '../label.ts';
import { Mask } from '../mask.ts';
import type { Node } from '../node.ts';
import { Sprite } from '../sprite.ts';
import { apart, type Context } from './canvas.ts';
import { paintDrawing } from './painters/drawing.ts';
import { paintEditBox } from './painters/editBox.ts';
import { paintLabel } from './painters/label.ts';
import { paintThrough } from './painters/mask.ts';
import { paintSprite } from './painters/sprite.ts';

/**
 * Draws one component. The context's origin is the node's anchor, x to the right and y *downwards*, and its
 * opacity is set; every other setting is the painter's to set before use.
 */
export type Painter<C extends Component> = (component: C, context: Context) => void;

const painters = new Map<unknown, Painter<any> | undefined>();
function paintWith<C extends Component>(kind: ComponentClass<C>, painter: Painter<C>) {
  painters.set(kind, painter);
}
paintWith(Sprite, paintSprite);
paintWith(Label, paintLabel);
paintWith(EditBox, paintEditBox);
paintWith(Drawing, paintDrawing);
// What is drawn on a mask is only seen through it.
paintWith(Mask, () => {});

/** A subclass is painted like the class that it extends. */
function painterOf(component: Component): Painter<any> | undefined {
  const kind = component.constructor;
  if (!painters.has(kind)) {
    let base = kind;
    while (base && !painters.has(base)) base = Object.getPrototypeOf(base);
    painters.set(kind, painters.get(base));
  }
  return painters.get(kind);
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

function paintNode(node: Node, outer: Transform, outerOpacity: number, context: Context) {
  if (!node.active || node.opacity <= 0 || !node.scaleX || !node.scaleY) return;
  const button = node.get(Button);
  const mask = node.get(Mask);
  const opacity = outerOpacity * Math.min(1, node.opacity / 255) * (button?.enabled === false ? ASLEEP : 1);
  const space = join(outer, node.sway ? join(node.toParent, node.sway) : node.toParent);

  const enter = () => {
    context.setTransform(space.a, space.b, -space.c, -space.d, space.x, space.y);
    context.globalAlpha = opacity;
  };
  const paintChildren = (context: Context, space: Transform) => {
    for (const child of node.layers) paintNode(child, space, opacity, context);
  };

  const paintAll = () => {
    for (const component of node.components) {
      const painter = painterOf(component);
      if (!painter) continue;
      enter();
      painter(component, context);
    }
    if (mask) paintThrough(mask, space, context, paintChildren);
    else paintChildren(context, space);
  };

  if (!node.clips) return paintAll();
  apart(context, () => {
    enter();
    outline(node, context);
    context.clip();
    paintAll();
  });
}

/** How much of it is to be seen through all around it, from 0 to 1. */
export const opacityOf = (node?: Node): number =>
  node ? (node.active ? Math.min(1, node.opacity / 255) * opacityOf(node.parent) : 0) : 1;

/** Draws the node and everything below it; `space` carries the one around it, y upwards, to pixels. */
export function paint(node: Node, space: Transform, context: Context) {
  // Pictures that shrink to less than half need the careful way; the quick one is as good for all others.
  context.imageSmoothingQuality = Math.hypot(space.a, space.b) < 1 ? 'high' : 'low';
  paintNode(node, space, opacityOf(node.parent), context);
}
