import type { Component } from '../engine/component.ts';
import type { Node } from '../engine/node.ts';
import { bringPanel, scriptOf } from '../level/panels/addPanel.ts';

/** Whoever stands on the hub opens its panels over the whole of it. */
export const hubOf = ({ node }: Component) => node.parent!.components[0];

/** Puts a panel over the screen as soon as it has come, and hands its script over. There is never more than one of each. */
export function putOver<Panel extends Component>(
  screen: Component,
  path: string,
  depth: number,
  prepare: (panel: Panel) => void = () => {},
  failed?: (fault?: Error) => void,
) {
  const put = (root: Node) => {
    if (screen.node.find(root.name)) return;
    screen.node.add(root, depth);
    prepare(scriptOf<Panel>(root));
  };
  bringPanel(screen, path, put, failed);
}
