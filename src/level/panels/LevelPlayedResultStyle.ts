import { isRanked, LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { Layout } from '../../engine/layout.ts';
import type { LevelPlayedResult } from './LevelPlayedResult.ts';

/** How the result screen is laid out after a win or a loss, and what stands beside its film button. */
export const LevelPlayedResultStyle = {
  /** Side by side; to try again is now the way on. */
  changeNodeTransformOnLose({ container, traitFunctionV2Replay }: LevelPlayedResult) {
    const row = container.named('winButtonLayout')!;
    row.y = 30;
    traitFunctionV2Replay.scale = 1.25;
    for (const button of row.children) button.y = 0;
    Object.assign(row.get(Layout)!, { columns: Number.POSITIVE_INFINITY, spacing: 60 }).arrange();
  },

  /** One below the other; where films are ranked, the way on comes last. */
  changeNodeTransformOnWin({ container, traitFunctionV2Next }: LevelPlayedResult) {
    const row = container.named('winButtonLayout')!;
    const ranked = isRanked();
    for (const button of row.children) button.x = 0;
    traitFunctionV2Next.place = ranked ? -1 : 0;
    Object.assign(row.get(Layout)!, {
      columns: 1,
      spacing: ranked || LevelOrderManager.getCurrentStartType() === 13 ? 30 : 80,
    }).arrange();
  },

  setShareVideoRewardNodeActive({ shareVideo }: LevelPlayedResult, shown: boolean) {
    for (const name of ['description', 'key']) {
      const node = shareVideo.find(name);
      if (node) node.active = shown;
    }
  },

  hideShareVideo({ shareVideo }: LevelPlayedResult) {
    shareVideo.active = false;
  },
};
