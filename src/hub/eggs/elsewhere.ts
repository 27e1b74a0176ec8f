import { AccelerometerUtil } from '../../core/AccelerometerUtil.ts';
import { hideEgg } from '../../core/eggs.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { isThere } from '../../core/recruits.ts';
import { call, fadeOut, scaleTo, sequence, together } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { host } from '../../host/host.ts';
import type { Level } from '../../level/Level.ts';
import type { LevelPlayedResult } from '../../level/panels/LevelPlayedResult.ts';
import { Toast } from '../../utils/Toast.ts';
import { companion, wifeManager } from '../grow/wifeManager.ts';
import type { wifeSystemList } from '../grow/wifeSystemList.ts';
import { loadPrefab, WifeID } from '../grow/wive.ts';
import type { LevelSelectSceneV2 } from '../LevelSelectSceneV2.ts';
import { give, recruited } from './give.ts';
import { eggsAreOn } from './hub.ts';
import { hideBehind } from './uncover.ts';

const { Instance: memory } = GameConfig;

interface Box {
  wifeSystemListComp: wifeSystemList;
  wifeBoxNode: Node;
  wifeManager: wifeManager;
}

// Companions who hide elsewhere than on the hub: whoever shows the place calls by the name of the secret.

/** In the list of companions, fast asleep: it takes five taps. */
hideEgg('WifeSystemList_ConsecutiveClick5Num', {
  onLoadWifeBoxRes({ wifeSystemListComp: list, wifeBoxNode, wifeManager: { id } }: Box) {
    if (id !== 25) return;
    let taps = 0;
    wifeBoxNode.on('touchend', ({ touch }: TouchEvent) => {
      if (!touch.isStill || memory.getLastLevel2() <= 0 || isThere(id) || ++taps < 5) return;
      taps = 0;
      loadPrefab(id, { onReceived: () => list.node.alive && list.onClickToShow() });
    });
  },
});

/** Behind the first range of levels. */
hideEgg('LevelSelectSceneV2_RangeItem', {
  onTouchMoveRangeItem_41_60({ levelSelectSceneV2: screen }: { levelSelectSceneV2: LevelSelectSceneV2 }) {
    const id = WifeID.LevelSelectSceneMoveRangItem;
    const who = () => (eggsAreOn() && memory.getLastLevel2() > 0 && !isThere(id) ? id : undefined);
    const card = () => screen.node.named('range_1');
    hideBehind(screen, card, { upright: true, far: 59, who, found: id => loadPrefab(id) });
  },
});

/** Strokes after which whoever is rubbed out of a title stays. */
const STROKES = 80;

/** In the title of a result, from which she has to be rubbed. */
hideEgg('LevelPlayedResult_FrictionTitle', {
  onTouchMove({ levelPlayedResult: { title } }: { levelPlayedResult: LevelPlayedResult }) {
    const chapter = LevelOrderManager.getCurrentStartType();
    const isSixth = chapter === 12 && LevelOrderManager.getCurrentGameCurrentLevel() === 6;
    const id = chapter === 3 ? 20 : isSixth ? 36 : undefined;
    if (!id || isThere(id)) return;
    const figure = title.node.parent!.add(companion('title_easterEggWife')({}));
    figure.position = { x: title.node.x, y: title.node.y - 20 };
    figure.get(wifeManager)!.init(id);
    rubOut(title.node, figure, () => {
      loadPrefab(id, { onReceived: () => Toast.show('恭喜获得一位贤才') });
    });
  },
});

/** She comes out a little with every stroke, and shrinks away again when the finger leaves her too early. She comes once. */
function rubOut(title: Node, figure: Node, found: () => void) {
  let strokes = 0;
  let isOver = false;
  const show = (part: number) => {
    figure.stop();
    figure.scale = part;
    figure.opacity = 255 * part;
  };
  show(0);
  title.on('touchmove', () => isOver || show(Math.min(1, ++strokes / 100)));
  title.on('touchcancel', () => isOver || show((strokes = 0)));
  title.on('touchend', () => {
    if (!strokes || isOver) return;
    isOver = strokes >= STROKES;
    figure.run(sequence(together(scaleTo(0.3, 0), fadeOut(0.3)), ...(isOver ? [call(found)] : [])));
  });
}

/** So much a phone feels when it is shaken; hosts differ. */
const shaken = { bytedance: 2, qq: 4 } as Record<string, number | undefined>;
const isShaken = ({ x, y, z }: Reading) => x * x + y * y + z * z > (shaken[host.kind] ?? 8);

/** Behind the way on after a win: one of two friends, who change places when the phone is shaken. */
hideEgg('LevelPlayedResult_TwoFingersMoveTraitFunctionV2Next', {
  onTouchMove({ levelPlayedResult: result }: { levelPlayedResult: LevelPlayedResult }) {
    const [first, second] = [6, 33];
    const who = () => (memory.getLastLevel7() <= 10 || isThere(second) ? undefined : isThere(first) ? second : first);
    const found = (id: number) =>
      loadPrefab(id, {
        onAddToScene(popup) {
          const stop = AccelerometerUtil.listen(reading => {
            if (!isShaken(reading)) return;
            stop();
            popup.show(second);
          });
          popup.untilGone(stop);
        },
      });
    hideBehind(result, () => result.traitFunctionV2Next, { fingers: 2, who, found });
  },
});

/** The prize for a film that many people like. */
hideEgg('TopVideoRank_Award', {
  onClickAward: ({ onAwardCallback }: { onAwardCallback?(): void }) =>
    give(WifeID.TopVideoRank, recruited, { onReceived: () => onAwardCallback?.() }),
});

/** Levels in which something else can be done than what they ask for. Each time somebody new comes: 织女 follows 牛郎. */
const levels: [egg: string, level: string, ids: number[], words?: string][] = [
  ['LevelCase1_MergeThreeBeauties', 'LevelSorrel5_33', [21]],
  ['LevelCase2_TwoFingersCombine2People', 'LevelSorrel5_50', [22]],
  ['LevelCase3_AllMundyMerge3To1BigAndContinuousClick', 'LevelSorrel5_151', [34]],
  ['LevelCase4_ClickSisterAndMagnifyingGlass', 'LevelSorrel5_134', [35]],
  ['LevelCase7_ClickTwoPeopleAtTheSameTime', 'LevelSorrel18_30', [39]],
  ['LevelCase8_LongPressCow', 'LevelSorrel5_168', [40, 41], recruited],
];
for (const [egg, name, ids, words] of levels) {
  const next = () => ids.find(id => !isThere(id));
  hideEgg(egg, {
    isStateOpen: ({ levelComp }: { levelComp: Level }) => levelComp.levelName === name,
    isGotEasterEggWife: () => next() === undefined,
    wiveEasterEggWife: (options?: Parameters<typeof loadPrefab>[1]) => give(next() ?? ids[0], words, options),
  });
}
