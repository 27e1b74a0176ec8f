import { Component } from './component.ts';
import { Drawing } from './drawing.ts';
import { made, node, type Placing, type Plan } from './plan.ts';
import { AREA } from './scenes.ts';

/** Keeps every touch of its node and of all below it from the nodes that it stands on. */
export class TouchKeeper extends Component {
  onLoad() {
    for (const kind of ['touchstart', 'touchmove', 'touchend', 'touchcancel'])
      this.node.on(kind, event => event.stop());
  }
}

/** Further than any screen reaches beyond the play area. */
const FAR = 4000;

/** Darkens all behind it, to the edges of the screen. Its `opacity` says how much. */
export const shade = (placing: Placing = {}) =>
  node('shade', {
    bleeds: true,
    opacity: 150,
    with() {
      const dark = new Drawing();
      dark.rectangle({ x: 0, y: 0 }, FAR, FAR, { fill: '#2b1a10' });
      return [dark];
    },
    ...placing,
  });

/** What stands over a screen, as large as the play area: no touch of it reaches what lies below. */
export const panel = (name: string, placing: Placing = {}, ...children: Plan[]) =>
  made(
    name,
    node => {
      [node.width, node.height] = [AREA.width, AREA.height];
      node.attach(new TouchKeeper());
    },
    placing,
    children,
  );
