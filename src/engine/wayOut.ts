import { Button, pressable } from './button.ts';
import type { Node } from './node.ts';
import { isLeaving } from './panel.ts';
import { stage } from './scenes.ts';

/** A button that leads one step back: the cross of a panel, the arrow of a screen. */
class WayOut extends Button {
  /** As if somebody had tapped on it: it does nothing more while its panel is on the way out. */
  take() {
    for (let above: Node | undefined = this.node; above; above = above.parent) if (isLeaving(above)) return;
    if (this.enabled) this.click();
  }
}

export const wayOut = pressable(WayOut);
export const isWayOut = (node: Node) => node.get(WayOut) !== undefined;

/** The one in front of all others. One that is still hidden counts too: its panel is not to be left yet. */
function inFront(node: Node): WayOut | undefined {
  const own = node.get(WayOut);
  if (own || !node.active) return own;
  for (const child of [...node.layers].reverse()) {
    const found = inFront(child);
    if (found) return found;
  }
}

/** Something stands open that the player can leave. */
export const canStepBack = () => inFront(stage()) !== undefined;

/** Does what a tap on the front-most way out would do; tells whether the scene has one. */
export function stepBack() {
  const way = inFront(stage());
  if (way?.node.alive) way.take();
  return way !== undefined;
}
