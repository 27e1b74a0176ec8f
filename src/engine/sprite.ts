import { Component } from './component.ts';
import type { Box } from './geometry.ts';
import type { Texture } from './machine.ts';
import type { Node } from './node.ts';
import { isPicture, type Picture, type Sheet } from './pictures.ts';
import { made, type Placing, type Plan, setGiven } from './plan.ts';
import { addressOf, textures } from './textures.ts';

/** Widths of the edges that keep their size while the rest of a picture stretches, in its own design pixels. */
export interface Insets {
  readonly top?: number;
  readonly right?: number;
  readonly bottom?: number;
  readonly left?: number;
}

/** What a picture covers that is stretched over this frame. */
export function placeAround({ x, y, width, height }: Box, { overflow }: Partial<Texture> = {}): Box {
  const [left, top, right, bottom] = overflow ?? [0, 0, 0, 0];
  return {
    x: x - left * width,
    y: y - bottom * height,
    width: (left + 1 + right) * width,
    height: (top + 1 + bottom) * height,
  };
}

export interface SpriteLook {
  /** One number counts for all four edges. */
  slices?: Insets | number;
  /** Shows only a part of the picture, measured in this direction. */
  fill?: 'right' | 'left' | 'up' | 'down';
  /** Where the part begins: 0 is one end of the picture, 1 the other; it may lie beyond both. */
  fillStart?: number;
  /** How far the part reaches from there; backwards when it is negative. */
  fillRange?: number;
}

/**
 * Shows a picture, stretched over its node: nothing that arrives changes the node's size. Until the
 * next picture is here, the last one stays.
 */
export class Sprite extends Component {
  slices: SpriteLook['slices'];
  fill: SpriteLook['fill'];
  fillStart = 0;
  fillRange = 1;

  private address = '';
  private last?: Texture;

  /** The picture's address. */
  get picture() {
    return this.address;
  }
  set picture(address: string) {
    this.last = this.texture;
    this.address = address;
    if (address) textures.ask(address);
  }

  /** What there is to see now. */
  get texture(): Texture | undefined {
    return this.address ? (textures.at(this.address) ?? this.last) : undefined;
  }

  /** Where the picture lies, in the node's space: some reach beyond the node. */
  get place() {
    return placeAround(this.node.frame, this.texture);
  }
}

/** The sheet's entry of this name; 'head.happy' is "happy" in the group "head". */
export function entryOf(sheet: Sheet, name: string, whose: string): Picture {
  let entry: Picture | Sheet | undefined = sheet;
  for (const part of name.split('.')) entry = isPicture(entry) ? undefined : entry?.[part];
  if (!isPicture(entry)) throw new Error(`"${whose}" shows a picture "${name}" that its sheet does not have`);
  return entry;
}

/** Makes the node show an entry of the sheet, and as large as that. */
export function dress<S extends Sprite>(node: Node, sheet: Sheet, picture: string, look: SpriteLook, sprite: S): S {
  const entry = entryOf(sheet, picture, node.name);
  [node.width, node.height] = [entry.width, entry.height];
  sprite.picture = addressOf(entry);
  setGiven<Sprite, keyof SpriteLook>(sprite, look, 'slices', 'fill', 'fillStart', 'fillRange');
  return node.attach(sprite);
}

/** What can be touched has a picture of its own, or at least a size. */
export type Face = SpriteLook & ({ picture: string } | { size: [width: number, height: number] });

export function wear(node: Node, sheet: Sheet, face: Face) {
  if ('picture' in face) dress(node, sheet, face.picture, face, new Sprite());
}

/**
 * A picture of the scene's sheet, in its own size unless the placing has another.
 * `sprite('card', 'paper', { size: [500, 700], slices: 56 })`, `sprite('neck', 'neck', { fill: 'up', fillStart: 0.8 })`
 */
export const sprite = (name: string, picture: string, placing: Placing & SpriteLook = {}, ...children: Plan[]) =>
  made(name, (node, sheet) => dress(node, sheet, picture, placing, new Sprite()), placing, children);
