import { Component } from './component.ts';
import type { Node } from './node.ts';
import { made, type Placing, type Plan } from './plan.ts';

export interface Grid {
  /** How many stand side by side: without it all of them, 1 is a column. */
  columns?: number;
  /** How many stand below each other before the next column begins; it goes before `columns`. */
  rows?: number;
  /** Between neighbours; two numbers for sideways and downwards. */
  spacing?: number | [x: number, y: number];
  /** Around everything; two numbers for the sides and for top and bottom. */
  inset?: number | [x: number, y: number];
}

const pair = (value: number | [number, number]) => (typeof value === 'number' ? [value, value] : value);
const widthOf = (node: Node) => node.width * Math.abs(node.scaleX);
const heightOf = (node: Node) => node.height * Math.abs(node.scaleY);

/** Lanes as wide as the largest thing in each, one after the other: where their middles lie, and how long they are. */
function lanes(things: { lane: number; size: number }[], gap: number, inset: number) {
  const sizes: number[] = [];
  for (const { lane, size } of things) sizes[lane] = Math.max(sizes[lane] ?? 0, size);
  let end = inset;
  const middles = sizes.map((size, lane) => {
    const start = lane ? end + gap : end;
    end = start + size;
    return start + size / 2;
  });
  return { middles, length: end + inset };
}

/**
 * Sets the shown children in rows, each in the middle of its cell, and makes the node as large as they need.
 * It does so when one comes, appears or vanishes; after other changes call `arrange`.
 */
export class Layout extends Component {
  columns = Number.POSITIVE_INFINITY;
  rows?: number;
  spacing: NonNullable<Grid['spacing']> = 0;
  inset: NonNullable<Grid['inset']> = 0;
  /** While it is off, the children stay where they are, or where they are moved. */
  enabled = true;

  constructor(grid: Grid = {}) {
    super();
    Object.assign(this, grid);
  }

  onLoad() {
    const { node } = this;
    const follow = () => this.enabled && this.arrange();
    const watch = (child: Node) => child.on('activeChanged', follow);
    node.children.forEach(watch);
    node.on('childAdded', child => {
      watch(child);
      follow();
    });
    follow();
  }

  arrange() {
    const { node, columns, rows } = this;
    const shown = node.children.filter(child => child.active);
    const [gapX, gapY] = pair(this.spacing);
    const [insetX, insetY] = pair(this.inset);
    const columnOf = (index: number) => (rows ? Math.floor(index / rows) : index % columns);
    const rowOf = (index: number) => (rows ? index % rows : Math.floor(index / columns));
    const across = lanes(
      shown.map((child, index) => ({ lane: columnOf(index), size: widthOf(child) })),
      gapX,
      insetX,
    );
    const down = lanes(
      shown.map((child, index) => ({ lane: rowOf(index), size: heightOf(child) })),
      gapY,
      insetY,
    );
    node.width = across.length;
    node.height = down.length;
    const { x: left, y: bottom, height } = node.frame;
    shown.forEach((child, index) => {
      const x = left + across.middles[columnOf(index)];
      const y = bottom + height - down.middles[rowOf(index)];
      child.moveTo(x + (child.anchorX - 0.5) * widthOf(child), y + (child.anchorY - 0.5) * heightOf(child));
    });
  }
}

/** Children side by side: `layout('buttons', { spacing: 20 }, …)`; `columns: 1` is a column, `columns: 4` a grid. */
export const layout = (name: string, placing: Placing & Grid = {}, ...children: Plan[]) =>
  made(
    name,
    node => {
      const { columns = Number.POSITIVE_INFINITY, rows, spacing = 0, inset = 0 } = placing;
      node.attach(new Layout({ columns, rows, spacing, inset }));
    },
    placing,
    children,
  );
