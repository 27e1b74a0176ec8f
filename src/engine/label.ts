import { Component } from './component.ts';
import type { Node } from './node.ts';
import { made, type Placing, type Plan } from './plan.ts';
import { type Line, type Run, setLines } from './words.ts';

export interface WordStyle {
  fontSize?: number;
  /** From line to line; without it, what suits the font size. */
  lineHeight?: number;
  bold?: boolean;
  align?: 'left' | 'center' | 'right';
  verticalAlign?: 'top' | 'center' | 'bottom';
  /** A border around the letters. */
  outline?: { color: string; width: number };
}

interface Typeset {
  lines: Line[];
  width: number;
  height: number;
  /** How much the words had to shrink to fit into the node. */
  scale: number;
}

/**
 * Words in the node's colour. A node without a size is as large as they are; with a width they wrap,
 * and with a height as well they shrink until they fit.
 */
export class Label extends Component {
  text = '';
  fontSize = 40;
  lineHeight = 0;
  bold = false;
  align: NonNullable<WordStyle['align']> = 'center';
  verticalAlign: NonNullable<WordStyle['verticalAlign']> = 'center';
  outline: WordStyle['outline'];

  private setFrom: unknown[] = [];
  private set!: Typeset;

  /** The words as they are painted; set anew only when something has changed. */
  get typeset(): Typeset {
    const { text, fontSize, lineHeight, bold } = this;
    const { givenWidth, givenHeight } = this.node;
    const from = [text, fontSize, lineHeight, bold, givenWidth, givenHeight];
    if (from.some((value, index) => value !== this.setFrom[index])) {
      this.setFrom = from;
      this.set = this.fit(givenWidth || Number.POSITIVE_INFINITY, givenHeight || Number.POSITIVE_INFINITY);
    }
    return this.set;
  }

  get lineStep() {
    return this.lineHeight || this.fontSize * 1.25;
  }

  get width() {
    return this.node.givenWidth || this.typeset.width;
  }
  get height() {
    return this.node.givenHeight || this.typeset.height;
  }

  protected get runs(): Run[] {
    return [{ text: this.text, size: this.fontSize, bold: this.bold }];
  }

  /** Shrinking the words is the same as giving them a larger room. */
  private fit(width: number, height: number): Typeset {
    for (let scale = 1; ; scale *= 0.95) {
      const lines = setLines(this.runs, width / scale);
      const set = {
        lines,
        scale,
        width: Math.max(...lines.map(line => line.width)),
        height: lines.length * this.lineStep,
      };
      if ((set.height * scale <= height && set.width * scale <= width + 1) || scale < 0.2) return set;
    }
  }
}

export function letLabelSize(node: Node, label: Label) {
  node.sizedBy = node.attach(label);
}

/** A node that says something. Its `size` is the room for the words: [width, 0] lets them wrap and grow downwards. */
export const label = (name: string, text: string, placing: Placing & WordStyle = {}, ...children: Plan[]) =>
  made(
    name,
    node => {
      const { fontSize, lineHeight, bold, align, verticalAlign, outline } = placing;
      const style = { text, fontSize, lineHeight, bold, align, verticalAlign, outline };
      const given = Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));
      letLabelSize(node, Object.assign(new Label(), given));
    },
    placing,
    children,
  );
