import type { Component } from '../engine/component.ts';
import { prefabs } from '../engine/scenes.ts';
import { isMade, scriptOf } from '../level/panels/addPanel.ts';

const complain = (fault?: Error) => console.warn('[hub]', fault);

/**
 * Puts a panel over the screen as soon as it has come, and hands its script over. There is never more than one of
 * each. One that can't be had leaves its place empty, unless `failed` knows better.
 */
export function putOver<Panel extends Component>(
  screen: Component,
  path: string,
  depth: number,
  prepare: (panel: Panel) => void = () => {},
  failed = complain,
) {
  if (!isMade(path)) return;
  prefabs.ask(
    path,
    screen.whileHere((fault, make) => {
      if (!make) return failed(fault);
      const root = make();
      if (screen.node.find(root.name)) return;
      screen.node.add(root, depth);
      prepare(scriptOf<Panel>(root));
    }),
  );
}
