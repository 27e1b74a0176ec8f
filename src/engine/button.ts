import { Component } from './component.ts';
import { swayed } from './geometry.ts';
import { Clicks } from './impatience.ts';
import { made, type Placing, type Plan } from './plan.ts';
import { type Face, wear } from './sprite.ts';
import type { TouchEvent, TouchKind } from './touches.ts';

type Act = (event: TouchEvent, text: string) => void;
/** The name of a method, as only `methodsOf` gives it. */
type Method = string & { isMethod: never };

/** What a button calls: a function, or a method of the nearest script above that has one of this name. */
export type Handler = Act | Method;

/**
 * The methods of a script that is to stand above, for scenes that must not load it:
 * `const its = methodsOf<Kitchen>()`, and then `button('oven', its.onClickOven, …)`.
 */
export const methodsOf = <Script>() =>
  new Proxy({}, { get: (_, name) => name }) as { [Name in keyof Script]: Script[Name] extends Act ? Method : unknown };

/** Calls its handler when a finger is lifted over it, and keeps its touches to itself. */
export class Button extends Component {
  /** While it is off, the button looks pale and does nothing, but still keeps its touches. */
  enabled = true;
  /** How large it looks: a finger on it presses it in. */
  private look = 1;
  private clicks!: Clicks;

  constructor(
    public handler: Handler = () => {},
    /** Handed to the handler, for buttons that share one. */
    public text = '',
  ) {
    super();
  }

  onLoad() {
    this.clicks = new Clicks();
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
      if (!this.enabled || !this.clicks.hears(event.touch.start, event.touch.since)) return;
      this.clicks.note(event.touch.location);
      this.click(event);
    });
    // A method that isn't there is missed now, not only when somebody taps.
    this.findAct();
  }

  onEnable() {
    this.clicks.noteComing();
  }

  onDisable() {
    this.clicks.noteGoing();
    // Nobody finds it pressed when it comes back.
    this.cancel();
    this.look = 1;
    this.node.sway = undefined;
  }

  protected click(event?: TouchEvent) {
    this.findAct()(event!, this.text);
  }

  private findAct(): Act {
    const { handler, node } = this;
    if (typeof handler === 'function') return handler;
    for (let above: typeof node | undefined = node; above; above = above.parent)
      for (const script of above.components as (Component & Record<string, unknown>)[]) {
        const method = script[handler];
        if (typeof method === 'function') return method.bind(script);
      }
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
 * Something to tap on. The handler is a function or a script's method; `text` is handed to it.
 * `button('ok', its.onClickOK, { picture: 'pill-green', at: [0, -300] }, label('', '确定', { at: [0, 3] }))`
 */
export const button = pressable(Button);
