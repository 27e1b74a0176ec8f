import { Button, pressable } from './button.ts';
import type { TouchEvent } from './touches.ts';

/** A button that is on or off; its child "mark" shows which. A tap first changes it, then calls the handler. */
export class Toggle extends Button {
  get on() {
    return this.node.find('mark')!.active;
  }
  set on(on: boolean) {
    this.node.find('mark')!.active = on;
  }

  protected click(event?: TouchEvent) {
    this.on = !this.on;
    super.click(event);
  }
}

/** A box to tick: `toggle('sound', its.onToggle, { picture: 'tick-box' }, sprite('mark', 'tick', { active: false }))`. */
export const toggle = pressable(Toggle);
