import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { earnByVideo, type VideoPlace } from '../utils/rewards.ts';
import { Toast } from '../utils/Toast.ts';
import { theLevel } from './mechanics/acts.ts';

/** Both tips of the level are open: to read them again costs nothing. */
export const knowsAllTips = () =>
  LevelOrderManager.getCurrentGameTipsExistCount() === 2 && OnlineConfig.Instance.tipsNumber === 2;

/** The level's tips panel; each time it appears, it opens the next tip. Nobody pays for one that isn't there. */
function tipsPanel() {
  const panel = theLevel().node.find('LevelTips');
  if (!panel) Toast.show('网络异常，请稍后重试');
  return panel;
}

const show = (panel: { active: boolean }) => {
  panel.active = true;
};

/** The next tip costs a key, or a video for those who have none. */
export function openTips(place: VideoPlace, otherwise?: string) {
  const panel = tipsPanel();
  if (!panel) return;
  if (knowsAllTips() || GameConfig.Instance.usePropTipsCard(1)) show(panel);
  else earnByVideo(place, () => show(panel), otherwise);
}

/** The next tip for a video, whoever has keys keeps them. */
export function openTipsForVideo(place: VideoPlace, otherwise?: string) {
  const panel = tipsPanel();
  if (panel) earnByVideo(place, () => show(panel), otherwise);
}
