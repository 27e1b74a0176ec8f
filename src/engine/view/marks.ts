import type { Component, ComponentClass } from '../component.ts';
import { Drawing } from '../drawing.ts';
import { EditBox } from '../editBox.ts';
import type { Box } from '../geometry.ts';
import { Label } from '../label.ts';
import { Mask } from '../mask.ts';
import { Sprite } from '../sprite.ts';
import type { Context } from './canvas.ts';
import { drawingMarks } from './painters/drawing.ts';
import { editBoxMarks } from './painters/editBox.ts';
import { labelMarks } from './painters/label.ts';
import { holes } from './painters/mask.ts';
import { spriteMarks } from './painters/sprite.ts';

/** Something that a component draws, in its node's space. */
export interface Mark {
  /** What it is known by from one picture to the next: an object that no other mark has. */
  of: object;
  /** It is drawn nowhere else. */
  place: Box;
  /** All that its look depends on, beside its node. */
  look: readonly unknown[];
  /**
   * The context's origin is the node's anchor, x to the right and y *downwards*, and its opacity is set; every other
   * setting is to be set before use.
   */
  draw(context: Context): void;
}

/** The marks that a component makes, one over the other. */
type Marks<C extends Component> = (component: C) => Mark[];

const kinds = new Map<unknown, Marks<any> | undefined>();
function draws<C extends Component>(kind: ComponentClass<C>, marks: Marks<C>) {
  kinds.set(kind, marks);
}
draws(Sprite, spriteMarks);
draws(Label, labelMarks);
draws(EditBox, editBoxMarks);
draws(Drawing, drawingMarks);
draws(Mask, holes);

const NONE: Mark[] = [];

/** A subclass draws like the class that it extends. */
export function marksOf(component: Component): Mark[] {
  const kind = component.constructor;
  if (!kinds.has(kind)) {
    let base = kind;
    while (base && !kinds.has(base)) base = Object.getPrototypeOf(base);
    kinds.set(kind, kinds.get(base));
  }
  return kinds.get(kind)?.(component) ?? NONE;
}
