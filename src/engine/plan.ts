import type { Component } from './component.ts';
import { Node } from './node.ts';
import type { Sheet } from './pictures.ts';

/** Builds a piece of a scene; the pictures that it names come from the scene's own sheet. */
export type Plan = (pictures: Sheet) => Node;

/** Where a node stands and how it looks; all in design pixels, with (0, 0) at the parent's anchor. */
export interface Placing {
  at?: [x: number, y: number];
  size?: [width: number, height: number];
  anchor?: [x: number, y: number];
  scale?: number | [x: number, y: number];
  /** Clockwise degrees. */
  rotation?: number;
  opacity?: number;
  color?: string;
  active?: boolean;
  depth?: number;
  /** Cuts off, for eye and finger, what lies outside it; a number is how round its corners are. */
  clips?: boolean | number;
  /** To a finger it is at least so wide and high. With 0 it has to be hit exactly. */
  leastGrip?: number;
  /** Shown beyond the play area as well. */
  bleeds?: boolean;
  /** The lists of the scene's script in which it stands. */
  in?: string | string[];
  /** Further components. */
  with?: () => Component[];
}

/** Sets those of the named fields that are given; the others stay as they are. */
export function setGiven<Thing, Name extends keyof Thing>(
  thing: Thing,
  given: { [Key in Name]?: Thing[Key] },
  ...names: Name[]
) {
  for (const name of names) thing[name] = given[name] ?? thing[name];
}

export function put(node: Node, { at, size, anchor, scale, ...rest }: Placing) {
  if (at) node.moveTo(...at);
  if (size) [node.width, node.height] = size;
  if (anchor) [node.anchorX, node.anchorY] = anchor;
  if (scale !== undefined) [node.scaleX, node.scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
  setGiven(node, rest, 'rotation', 'opacity', 'color', 'depth', 'clips', 'leastGrip', 'bleeds', 'active');
  node.lists = [rest.in ?? []].flat();
}

/**
 * A node made of parts: `equip` attaches the components that make it a picture, a label, a button.
 * They come before the placing, so that a size given by the scene wins over the picture's own.
 */
export const made =
  (name: string, equip: (node: Node, pictures: Sheet) => void, placing: Placing, children: Plan[]): Plan =>
  pictures => {
    const node = new Node(name);
    equip(node, pictures);
    put(node, placing);
    for (const component of placing.with?.() ?? []) node.attach(component);
    for (const child of children) node.add(child(pictures));
    return node;
  };

export const node = (name: string, placing: Placing = {}, ...children: Plan[]) =>
  made(name, () => {}, placing, children);

/** As many pieces as asked for in a row around the middle, each a step further right. */
export const row = (count: number, step: number, piece: (x: number, index: number) => Plan): Plan[] =>
  Array.from({ length: count }, (_, index) => piece((index - (count - 1) / 2) * step, index));
