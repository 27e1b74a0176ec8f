import { GameConfig } from '../core/GameConfig.ts';
import { isRanked } from '../core/LevelOrderManager.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { AdUtils, type VideoPlace } from './AdUtils.ts';
import { Toast } from './Toast.ts';
import { TopVideoConfig } from './TopVideoConfig.ts';
import { VideoRecorderManager } from './VideoRecorderManager.ts';

/** "3把钥匙" */
export const inKeys = (count: number) =>
  `${count}${ProductConfig.PropTipsCardUnitName}${ProductConfig.PropTipsCardName}`;
export const oneKey = inKeys(1);

/** So many keys more, and a word about them. */
export function giveKeys(count = 1, notice = `恭喜获得${inKeys(count)}`, seconds?: number) {
  GameConfig.Instance.addPropTipsCard(count);
  Toast.show(notice, seconds);
}

/** Offers a video, if one is ready. Only who watches it to its end earns something; the others are told so. */
export function earnByVideo(place: VideoPlace, earn: () => void, otherwise = '观看完视频才会有奖励哦') {
  if (!AdUtils[`isReadyShowVideo${place}`]()) return;
  AdUtils[`showVideo${place}`](earned => (earned ? earn() : Toast.show(otherwise, 2.3)));
}

/** A shared film earns its key once, however often it is shared; tells whether it did. Some chapters' films are ranked. */
export function rewardFilm({ videoId }: { videoId?: string }) {
  const isFirst = !VideoRecorderManager.isLastVideoShared();
  if (isFirst) {
    giveKeys();
    VideoRecorderManager.sharedLastVideo();
  }
  if (videoId && isRanked()) TopVideoConfig.Instance.pushTop50VideoIDArr(videoId);
  return isFirst;
}
