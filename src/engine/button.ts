import { Component } from './component.ts';
import { swayed } from './geometry.ts';
import { made, type Placing, type Plan } from './plan.ts';
import { type Face, wear } from './sprite.ts';
import { playTime } from './timers.ts';
import { isDouble, type Tap, type TouchEvent, type TouchKind } from './touches.ts';

/** What a button calls: a function, or the method of this name on the nearest script that has it. */
export type Handler = string | ((event: TouchEvent, text: string) => void);

let lastClick: Tap = { time: Number.NEGATIVE_INFINITY, place: { x: 0, y: 0 } };

/** Calls its handler when a finger is lifted over it, and keeps its touches to itself. */
export class Button extends Component {
  /** While it is off, the button looks pale and does nothing, but still keeps its touches. */
  enabled = true;
  /** How large it looks: a finger on it presses it in. */
  private look = 1;
  private shownAt = 0;

  constructor(
    public handler: Handler = () => {},
    /** Handed to the handler, for buttons that share one. */
    public text = '',
  ) {
    super();
  }

  onLoad() {
    const keep = (kind: TouchKind, act: (event: TouchEvent) => void = () => {}) =>
      this.node.on(kind, (event: TouchEvent) => {
        event.stop();
        act(event);
      });
    keep('touchstart', () => this.enabled && this.ease(PRESSED));
    keep('touchmove');
    keep('touchcancel', () => this.ease(1));
    keep('touchend', event => {
      this.ease(1);
      if (!this.enabled || this.isDoubled(event)) return;
      lastClick = { time: playTime(), place: event.touch.location };
      this.click(event);
    });
  }

  onEnable() {
    this.shownAt = playTime();
  }

  /** The second half of a double tap is not meant for a button that the first half has brought there. */
  private isDoubled({ touch }: TouchEvent) {
    return this.shownAt >= lastClick.time && isDouble(lastClick, touch.location);
  }

  protected click(event?: TouchEvent) {
    const { handler, node } = this;
    if (typeof handler === 'function') return handler(event!, this.text);
    for (let above: typeof node | undefined = node; above; above = above.parent)
      for (const script of above.components as (Component & Record<string, unknown>)[])
        if (typeof script[handler] === 'function') return void script[handler](event, this.text);
    throw new Error(`Nobody above the button "${node.name}" can "${handler}"`);
  }

  private ease(goal: number) {
    this.cancel();
    this.every(0, () => {
      const way = goal - this.look;
      this.look = Math.abs(way) < 0.003 ? goal : this.look + way * 0.4;
      this.node.sway = this.look === 1 ? undefined : swayed({ x: 0, y: 0 }, this.look);
      if (this.look === goal) this.cancel();
    });
  }
}

const PRESSED = 0.92;

/** Builds what can be pressed: a button, or something that behaves like one. */
export const pressable =
  (Kind: typeof Button) =>
  (name: string, handler: Handler, placing: Placing & Face & { text?: string }, ...children: Plan[]) =>
    made(
      name,
      (node, sheet) => {
        wear(node, sheet, placing);
        node.attach(new Kind(handler, placing.text));
      },
      placing,
      children,
    );

/**
 * Something to tap on. The handler is a function or a method's name; `text` is handed to it.
 * `button('ok', 'onClickOK', { picture: 'pill-green', at: [0, -300] }, label('', '确定', { at: [0, 3] }))`
 */
export const button = pressable(Button);
