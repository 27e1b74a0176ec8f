import type { Node } from '../../engine/node.ts';
import { prefabs, stage } from '../../engine/scenes.ts';
import { scriptOf } from '../../level/panels/addPanel.ts';
import { excuseDelay, sorry } from '../../utils/Toast.ts';
import type { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab.ts';

/** The special companions whom the hub, the choice of levels and the ranking of films give. */
export const WifeID = {
  StartSceneGrowSystemMoveHero: 15,
  LevelSelectSceneMoveRangItem: 16,
  FollowAweme: 26,
  StartSceneVideoButton: 28,
  TopVideoRank: 47,
} as const;

interface Wiving {
  /** Where the popup stands; else over the whole scene. */
  parent?: Node;
  zIndex?: number;
  onReceived?(popup: wiveByEasterEggPrefab): void;
  onClose?(popup: wiveByEasterEggPrefab): void;
  onAddToScene?(popup: wiveByEasterEggPrefab): void;
  /** She can't introduce herself just now; without it, she comes with a fresh start, or the player hears that he may try again. */
  onLost?(fault?: Error): void;
}

const NAME = 'wiveByEasterEggPrefab';
const PATH = `common/GrowSystem/prefab/${NAME}`;

/** In front of whatever stands on a screen or a level. */
const FRONT = 32_000;

const popupOf = (node: Node) => scriptOf<wiveByEasterEggPrefab>(node);

/**
 * Offers a special companion: the player takes her, whichever way the popup is closed, unless that costs a video.
 * However often she is called, she stands there once.
 */
export function loadPrefab(wifeId: number, { parent, zIndex = FRONT, onLost = sorry, ...options }: Wiving = {}) {
  const scene = stage();
  prefabs.ask(PATH, (fault, make) => {
    if (scene.destroyed) return console.error('[companion]', fault ?? 'the player has left');
    if (!make) return onLost(fault);
    const place = parent ?? scene.children[0];
    if (place.children.some(child => child.name === NAME && popupOf(child).wifeID === wifeId)) return;
    const popup = popupOf(place.add(make(), zIndex));
    Object.assign(popup, options);
    options.onAddToScene?.(popup);
    popup.show(wifeId);
  });
  excuseDelay(() => !scene.destroyed && prefabs.isAwaited(PATH));
}
