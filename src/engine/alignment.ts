import { Component } from './component.ts';
import type { Plan } from './plan.ts';

/** How far inside its parent's edges a node stands; a negative number is outside. */
export interface Edges {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

/** Puts the node to its parent's edges when it loads, and again at every `apply`. Two opposite edges stretch it. */
export class Alignment extends Component {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;

  constructor(edges: Edges = {}) {
    super();
    Object.assign(this, edges);
  }

  onLoad() {
    this.apply();
  }

  apply() {
    const { node, left, right, top, bottom } = this;
    const room = node.parent!.frame;
    if (left !== undefined && right !== undefined) node.width = (room.width - left - right) / node.scaleX;
    if (top !== undefined && bottom !== undefined) node.height = (room.height - top - bottom) / node.scaleY;
    const { box } = node;
    if (left !== undefined) node.x += room.x + left - box.x;
    else if (right !== undefined) node.x += room.x + room.width - right - (box.x + box.width);
    if (bottom !== undefined) node.y += room.y + bottom - box.y;
    else if (top !== undefined) node.y += room.y + room.height - top - (box.y + box.height);
  }
}

/** `aligned({ top: 20, right: 20 }, button('close', …))` */
export const aligned =
  (edges: Edges, piece: Plan): Plan =>
  sheet => {
    const node = piece(sheet);
    node.attach(new Alignment(edges));
    return node;
  };
