import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import type { VideoPlace } from '../../utils/AdUtils.ts';
import { earnByVideo } from '../../utils/rewards.ts';
import { Toast } from '../../utils/Toast.ts';
import { theLevel } from '../mechanics/acts.ts';
import { panelOn } from './addPanel.ts';

/** How many tips of a level are open. What the store calls the current one may be that of another tab. */
export const openTipsOf = (level: number) => LevelOrderManager.getCurrentGameTipsExistCount(level - 1);

/** Both tips of the level are open: to read them again costs nothing. */
export const knowsAllTips = () => openTipsOf(theLevel().levelIndex) === 2 && OnlineConfig.Instance.tipsNumber === 2;

/** Takes something from the player, and then opens the tip. */
type Price = (open: () => void) => void;

/** Offers the next tip. Nobody pays before the panel with the tips is there, nor for what is known already. */
export function offerTips(price: Price) {
  const { node, isAnswered } = theLevel();
  if (isAnswered) return;
  const tips = panelOn(node, 'levels/LevelTips');
  if (!tips) return Toast.show('提示还在路上，请稍后再试');
  // A second finger on the button finds it open.
  if (tips.node.active) return;
  if (knowsAllTips()) tips.node.active = true;
  else price(tips.nextTip());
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
