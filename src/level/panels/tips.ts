import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import type { VideoPlace } from '../../utils/AdUtils.ts';
import { earnByVideo } from '../../utils/rewards.ts';
import { Toast } from '../../utils/Toast.ts';
import { theLevel } from '../mechanics/acts.ts';

/** Both tips of the level are open: to read them again costs nothing. */
export const knowsAllTips = () =>
  LevelOrderManager.getCurrentGameTipsExistCount() === 2 && OnlineConfig.Instance.tipsNumber === 2;

/** Offers the next tip: `pay` opens it. Nobody pays before the panel with the tips is there. */
export function offerTips(pay: (open: () => void) => void) {
  const panel = theLevel().node.find('LevelTips');
  if (!panel) return Toast.show('网络异常，请稍后重试');
  pay(() => {
    panel.active = true;
  });
}

/** The next tip costs a key, or a video for those who have none. */
export const openTips = (place: VideoPlace, otherwise?: string) =>
  offerTips(open => {
    if (knowsAllTips() || GameConfig.Instance.usePropTipsCard(1)) open();
    else earnByVideo(place, open, otherwise);
  });

/** The next tip for a video; whoever has keys keeps them. */
export const openTipsForVideo = (place: VideoPlace, otherwise?: string) =>
  offerTips(open => earnByVideo(place, open, otherwise));
