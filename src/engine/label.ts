import { Component } from './component.ts';
import type { Box } from './geometry.ts';
import { type Line, type Run, setLines } from './lines.ts';
import type { Node } from './node.ts';
import { made, type Placing, type Plan, setGiven } from './plan.ts';
import { remember } from './remember.ts';

export interface WordStyle {
  fontSize?: number;
  /** From line to line; without it, what suits the font size. */
  lineHeight?: number;
  bold?: boolean;
  align?: 'left' | 'center' | 'right';
  /** The colour of the words, where it is not the node's. */
  ink?: string;
  /** A border around the letters. */
  outline?: { color: string; width: number };
}

interface Typeset {
  lines: Line[];
  lineHeight: number;
  width: number;
  height: number;
  /** How much the words had to shrink to fit into the node. */
  scale: number;
}

/** How much of the free room lies to the left of the words. */
export const share = { left: 0, center: 0.5, right: 1 };

/** Words never shrink below this part of their size. */
const SMALLEST = 0.2;

/**
 * Words in the node's colour. A node without a size is as large as they are; with a width they wrap,
 * and with a height as well they shrink until they fit.
 */
export class Label extends Component {
  text = '';
  fontSize = 40;
  /** From line to line; 0 is what suits the font size. */
  lineHeight = 0;
  bold = false;
  align: NonNullable<WordStyle['align']> = 'center';
  ink: WordStyle['ink'];
  outline: WordStyle['outline'];

  get color() {
    return this.ink ?? this.node.color;
  }

  /** The words as they are painted. */
  get typeset(): Typeset {
    const { words, fontSize, lineHeight, bold } = this;
    const { givenWidth, givenHeight } = this.node;
    return remember(this, [words, fontSize, lineHeight, bold, givenWidth, givenHeight], () =>
      this.fit(givenWidth || Number.POSITIVE_INFINITY, givenHeight || Number.POSITIVE_INFINITY),
    );
  }

  /** What the words cover, in the node's space. */
  get box(): Box {
    const { frame } = this.node;
    const { scale, ...words } = this.typeset;
    const [width, height] = [words.width * scale, words.height * scale];
    return {
      x: frame.x + (frame.width - width) * share[this.align],
      y: frame.y + (frame.height - height) / 2,
      width,
      height,
    };
  }

  /** What there is to read. */
  get words() {
    return this.text;
  }

  get width() {
    return this.node.givenWidth || this.typeset.width;
  }
  get height() {
    return this.node.givenHeight || this.typeset.height;
  }

  protected get runs(): Run[] {
    return [{ text: this.words, size: this.fontSize, bold: this.bold }];
  }

  /** Shrinking the words is the same as giving them a larger room. */
  private fit(roomWidth: number, roomHeight: number, scale = 1): Typeset {
    const { runs } = this;
    const lines = setLines(runs, roomWidth / scale);
    const lineHeight = this.lineHeight || 1.25 * Math.max(...runs.map(run => run.size));
    const width = Math.max(...lines.map(line => line.width));
    const height = lines.length * lineHeight;
    const fits = width <= roomWidth / scale && height <= roomHeight / scale;
    return fits || scale < SMALLEST
      ? { lines, lineHeight, width, height, scale }
      : this.fit(roomWidth, roomHeight, scale * 0.95);
  }
}

/** Puts the words on the node, which from then on is as large as they say. */
export function write<L extends Label>(node: Node, text: string, style: WordStyle, label: L): L {
  label.text = text;
  setGiven<Label, keyof WordStyle>(label, style, 'fontSize', 'lineHeight', 'bold', 'align', 'ink', 'outline');
  node.sizedBy = label;
  return node.attach(label);
}

/**
 * Words. Without a `size` the node is as large as they are; `[300, 0]` wraps them and grows downwards, `[300, 80]`
 * shrinks them until they fit. `label('price', '¥8', { fontSize: 32, color: '#6b4226', outline: { color: '#fff', width: 3 } })`
 */
export const label = (name: string, text: string, placing: Placing & WordStyle = {}, ...children: Plan[]) =>
  made(name, node => write(node, text, placing, new Label()), placing, children);
