import { Component } from './component.ts';
import { made, type Placing, type Plan } from './plan.ts';
import type { TouchEvent, TouchKind } from './touches.ts';

/** What a button calls: a function, or the method of this name on the nearest script above it. */
export type Handler = string | ((event: TouchEvent, text: string) => void);

/** Calls its handler when a finger is lifted over it, and keeps its touches to itself. */
export class Button extends Component {
  /** Handed to the handler, for buttons that share one. */
  text = '';
  /** While it is off, the button keeps its touches but does nothing. */
  enabled = true;

  constructor(public handler: Handler = () => {}) {
    super();
  }

  onLoad() {
    const { node } = this;
    const press = this.squeezer();
    const listen = (kind: TouchKind, act: (event: TouchEvent) => void = () => {}) =>
      node.on(kind, (event: TouchEvent) => {
        event.stop();
        act(event);
      });
    listen('touchstart', () => this.enabled && press(PRESSED));
    listen('touchmove');
    listen('touchcancel', () => press(1));
    listen('touchend', event => {
      press(1);
      if (this.enabled) this.click(event);
    });
  }

  /** Brings the node's look softly to the size asked for. */
  private squeezer() {
    let goal = 1;
    const ease = () => {
      const { node } = this;
      const way = goal - node.zoom;
      node.zoom = Math.abs(way) < 0.003 ? goal : node.zoom + way * 0.4;
      if (node.zoom === goal) this.cancel(ease);
    };
    return (zoom: number) => {
      goal = zoom;
      this.every(0, ease);
    };
  }

  /** Does what a tap would do. */
  click(event: TouchEvent) {
    const { handler } = this;
    if (typeof handler === 'function') return handler(event, this.text);
    for (let node = this.node.parent; node; node = node.parent)
      for (const script of node.components as unknown as Record<string, unknown>[])
        if (typeof script[handler] === 'function') return void script[handler](event, this.text);
    throw new Error(`Nobody above the button "${this.node.name}" has a "${handler}"`);
  }
}

const PRESSED = 0.93;

/** A node to tap on; what it looks like stands in its children. */
export const button = (
  name: string,
  handler: Handler,
  placing: Placing & { text?: string } = {},
  ...children: Plan[]
) => made(name, node => (node.attach(new Button(handler)).text = placing.text ?? ''), placing, children);
