import type { Component } from '../engine/component.ts';
import type { Node } from '../engine/node.ts';
import { prefabs } from '../engine/scenes.ts';
import { bringPanel, scriptOf } from '../level/panels/addPanel.ts';
import { excuseDelay, sorry } from '../utils/Toast.ts';

/** Whoever stands on the hub opens its panels over the whole of it. */
export const hubOf = ({ node }: Component) => node.parent!.components[0];

/** Puts something on the screen as soon as it has come, and hands its script over. There is never more than one of each. */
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

/** Panels lie in front of all that stands on a screen. */
export const PANELS = 3;

/** Opens what the player has asked for, or says that it can't be had just now. */
export function openPanel<Panel extends Component>(screen: Component, path: string, prepare?: (panel: Panel) => void) {
  putOver(screen, path, PANELS, prepare, sorry);
  excuseDelay(() => !screen.node.destroyed && prefabs.isAwaited(path));
}
