import { Drawing } from './drawing.ts';
import { made, type Placing, type Plan } from './plan.ts';
import { entryOf } from './sprite.ts';
import { addressOf, textures } from './textures.ts';

interface Stencil {
  /** The node's own rectangle, a picture stretched over it, or what is drawn on it. */
  shape?: 'box' | 'picture' | 'drawing';
  /** Shows what lies outside the shape instead. */
  inverted?: boolean;
}

/** Shows its children only where its shape is. What is drawn on it counts inside its node's rectangle. */
export class Mask extends Drawing {
  shape: NonNullable<Stencil['shape']> = 'box';
  inverted = false;
  private address = '';

  /** The address of the picture whose solid parts are the shape. */
  get picture() {
    return this.address;
  }
  set picture(address: string) {
    this.address = address;
    textures.ask(address);
  }
}

/**
 * A window onto its children: `mask('lens', { size: [300, 500], shape: 'drawing' }, …)` for shapes that are drawn
 * from code, `{ picture: 'keyhole' }` for a picture's outline, the node's rectangle without either.
 */
export const mask = (
  name: string,
  placing: Placing & Stencil & ({ size: [width: number, height: number] } | { picture: string }),
  ...children: Plan[]
) =>
  made(
    name,
    (node, sheet) => {
      const mask = node.attach(new Mask());
      mask.inverted = placing.inverted ?? false;
      if ('picture' in placing) {
        const entry = entryOf(sheet, placing.picture, name);
        [node.width, node.height] = [entry.width, entry.height];
        mask.picture = addressOf(entry);
      }
      mask.shape = placing.shape ?? (mask.picture ? 'picture' : 'box');
    },
    placing,
    children,
  );
