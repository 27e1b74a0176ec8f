import type { Component } from '../../engine/component.ts';
import type { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { type Maker, prefabs } from '../../engine/scenes.ts';
import { tryAgain } from '../../engine/tryAgain.ts';
import type { Level } from '../Level.ts';
import type { LevelForceVideo } from './LevelForceVideo.ts';
import type { LevelHelp } from './LevelHelp.ts';
import type { LevelPlayedResult } from './LevelPlayedResult.ts';
import type { LevelPlayedResultLabel } from './LevelPlayedResultLabel.ts';
import type { LevelStrategy } from './LevelStrategy.ts';
import type { LevelTips } from './LevelTips.ts';
import type { LevelTipsCards } from './LevelTipsCards.ts';
import type { LevelTopBar } from './LevelTopBar.ts';
import type { StartGift } from './StartGift.ts';
import type { StartGift3 } from './StartGift3.ts';

/** News of the household, which stand beside a level. */
export interface GrowPopup extends Component {
  /** The sentence of the win, where there is room for it: whoever goes home from here sees no result. */
  text?: Label;
  showDelay(seconds: number): void;
  onDestroyCallback?: () => void;
  onCloseCallback?: () => void;
}

/** The script of each panel that a level puts on itself, by its resource path. */
interface Panels {
  'levels/LevelTopBar': LevelTopBar;
  'levels/LevelTips': LevelTips;
  'levels/LevelTipsCards': LevelTipsCards;
  'levels/LevelHelp': LevelHelp;
  'levels/LevelStrategy': LevelStrategy;
  'levels/LevelForceVideo': LevelForceVideo;
  'levels/LevelPlayedResultLabel': LevelPlayedResultLabel;
  'levels/LevelPlayedResult': LevelPlayedResult;
  'levels/FlyGift': Component;
  'common/StartGift/StartGift': StartGift;
  'common/StartGift2/StartGift2': StartGift;
  'common/StartGift3/StartGift3': StartGift3;
  'common/StartGift8/StartGift8': Component;
}
type Path = keyof Panels;

/** A root's own script comes after whatever else it can do. */
export const scriptOf = <Panel extends Component>(root: Node) => root.components.slice(-1)[0] as Panel;

/** The panel that stands on the level, if it has come. */
export function panelOn<P extends Path>(level: Node, path: P): Panels[P] | undefined {
  const root = level.find(path.split('/').pop()!);
  return root && scriptOf(root);
}

/**
 * Brings a panel to a screen. It is asked for until it comes, or until the screen is left, unless `failed` knows
 * better.
 */
export function bringPanel(
  screen: Component,
  path: string,
  put: (root: Node) => void,
  failed?: (fault?: Error) => void,
) {
  const ask = () => prefabs.ask(path, answer);
  const answer = screen.whileHere((fault?: Error, make?: Maker) => {
    if (make) return put(make());
    if (failed) return failed(fault);
    console.warn('[panel]', fault);
    tryAgain(screen.whileHere(ask));
  });
  ask();
}

/** Has panels and their pictures at hand before they are to be seen: to make one fetches its pictures. */
export function fetchPanels(...paths: string[]) {
  for (const path of paths) prefabs.ask(path, (_, make) => make?.());
}

/** Puts a panel on the level as soon as it comes, if it is still wanted by then. */
export function addPanel<P extends Path>(
  level: Level,
  path: P,
  depth: number,
  prepare: (panel: Panels[P]) => void = () => {},
  failed?: (fault?: Error) => void,
  isWanted = () => true,
) {
  const put = (root: Node) => isWanted() && prepare(scriptOf(level.node.add(root, depth)));
  bringPanel(level, path, put, failed);
}

/** The same for what only serves those who still play: it never covers a result. */
export const offerPanel: typeof addPanel = (level, path, depth, prepare, failed) =>
  addPanel(level, path, depth, prepare, failed, () => level.isUndecided);
