import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import type { VideoPlace } from '../../utils/AdUtils.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';
import { Toast } from '../../utils/Toast.ts';
import { theLevel } from '../mechanics/acts.ts';

/** Both tips of the level are open: to read them again costs nothing. */
export const knowsAllTips = () =>
  LevelOrderManager.getCurrentGameTipsExistCount() === 2 && OnlineConfig.Instance.tipsNumber === 2;

/** Takes something from the player, and then opens the tip. */
type Price = (open: () => void) => void;

/**
 * Offers the next tip. Nobody pays before the panel with the tips is there, nor for what is known already. A film may
 * come when the level has been left: then it is worth a key.
 */
export function offerTips(price: Price) {
  const panel = theLevel().node.find('LevelTips');
  if (!panel) return Toast.show('提示还在路上，请稍后再试');
  const open = () => {
    if (panel.destroyed) giveKeys();
    else panel.active = true;
  };
  if (knowsAllTips()) open();
  else price(open);
}

export const forVideo =
  (place: VideoPlace, otherwise?: string): Price =>
  open =>
    earnByVideo(place, open, otherwise);

/** Who has no key watches a video. */
export const forKey =
  (place: VideoPlace, otherwise?: string): Price =>
  open => {
    if (GameConfig.Instance.usePropTipsCard(1)) open();
    else forVideo(place, otherwise)(open);
  };

/** Where a second kind of key is sold, it goes first. */
export const forVirtualKeyOr =
  (price: Price): Price =>
  open => {
    if (GameConfig.HasVirtualCoinkey && GameConfig.Instance.useVirtualCoinkey(1)) open();
    else price(open);
  };
