import type { Component } from '../engine/component.ts';
import type { Node } from '../engine/node.ts';
import { prefabs } from '../engine/scenes.ts';
import { textures } from '../engine/textures.ts';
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
  isWanted = () => true,
) {
  const put = (root: Node) => {
    if (screen.node.find(root.name) || !isWanted()) return;
    screen.node.add(root, depth);
    prepare(scriptOf<Panel>(root));
  };
  bringPanel(screen, path, put, failed);
}

/** Panels lie in front of all that stands on a screen. */
export const PANELS = 3;

/** What the player has asked for last on each screen. */
const wishes = new WeakMap<Component, symbol>();

/** The player asks for something there. Gives what tells whether he still wants it: of several wishes the last one counts. */
export function wishOn(screen: Component) {
  const wish = Symbol();
  wishes.set(screen, wish);
  return () => !screen.node.destroyed && wishes.get(screen) === wish;
}

/**
 * Opens what the player has asked for, or says that it can't be had just now. What would look odd without its background
 * waits for that.
 */
export function openPanel<Panel extends Component>(
  screen: Component,
  path: string,
  prepare: (panel: Panel) => void = () => {},
  background = '',
) {
  const isWanted = wishOn(screen);
  const open = () => putOver(screen, path, PANELS, prepare, fault => isWanted() && sorry(fault), isWanted);
  if (background) textures.ask(background, open);
  else open();
  excuseDelay(() => isWanted() && (textures.isAwaited(background) || prefabs.isAwaited(path)));
}
