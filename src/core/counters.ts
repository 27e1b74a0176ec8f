import { asNumber } from './forms.ts';
import { kept } from './kept.ts';

const { adVideoShowFrequencyForUnlockNewLevelOrder: videos, RecordAllLevelState: plays } = kept;

const videosFor = (chapter: number) => asNumber(videos.get()[chapter]) ?? 0;
const setVideosFor = (chapter: number, count: number) => videos.set({ ...videos.get(), [chapter]: count });

/** What the game remembers of small things: what was shown, shared, watched, played and exchanged, and how often. */
export const counters = {
  setInLevel: (inLevel: boolean) => kept.inLevel.set(Number(inLevel)),
  isInLevel: () => kept.inLevel.get() !== 0,

  toldUserShareFunction: () => kept.tellUserShareFunction.set(1),
  isToldUserShareFunction: kept.tellUserShareFunction.get,
  setShareJudgeCallback: (on: boolean) => kept.hasShareJudgeCallback.set(Number(on)),
  hasShareJudgeCallback: () => kept.hasShareJudgeCallback.get() !== 0,
  addWXShareSameOpenGIDTodayInfoOneTime: () => kept.wxShareSameOpenGIDTodayInfoTime.add(),
  getWXShareSameOpenGIDTodayInfoTime: kept.wxShareSameOpenGIDTodayInfoTime.get,
  shouldInfoWXShareSameOpenGIDToday: () => kept.wxShareSameOpenGIDTodayInfoTime.get() < Number.MAX_VALUE,

  setStartGiftWasShowed: () => kept.showedStartGift.set(1),
  isStartGiftShowed: kept.showedStartGift.get,
  addStartGiftShareFrequency: () => kept.frequencyShareStartGift.add(),
  getStartGiftShareFrequency: kept.frequencyShareStartGift.get,
  setStartGift2WasShowed: () => kept.showedStartGift2.set(1),
  isStartGift2Showed: kept.showedStartGift2.get,
  addStartGift2ShareFrequency: () => kept.frequencyShareStartGift2.add(),
  getStartGift2ShareFrequency: kept.frequencyShareStartGift2.get,
  addLevelTopbarShareFrequency: () => kept.frequencyShareLevelTopbar.add(),
  getLevelTopbarShareFrequency: kept.frequencyShareLevelTopbar.get,
  addPresentMoneyShareFrequency: () => kept.frequencySharePresentMoney.add(),
  getPresentMoneyShareFrequency: kept.frequencySharePresentMoney.get,

  setStartSceneVideoBtnWifeReceive: kept.startSceneVideoBtnWifeReceive.set,
  getStartSceneVideoBtnWifeReceive: kept.startSceneVideoBtnWifeReceive.get,

  setIpLocal: kept.ipLocal.set,
  getIpLocal: kept.ipLocal.get,

  resetUserRegisterDateTime(milliseconds = Date.now()) {
    kept.userRegisterDateTime.set(milliseconds);
    console.log('GameConfig用户注册时间：', milliseconds);
  },
  getUserRegisterDateTime: () => new Date(kept.userRegisterDateTime.get()),

  getAdVideoShowFrequencyForUnlockNewLevelOrder: videosFor,
  addAdVideoShowFrequencyForUnlockNewLevelOrder: (chapter: number, more = 1) =>
    setVideosFor(chapter, videosFor(chapter) + more),
  resetAdVideoShowFrequencyForUnlockNewLevelOrder: (chapter: number) => setVideosFor(chapter, 0),

  setLevelExchanged: (bit: number) => kept.levelExchangedInfo.set(kept.levelExchangedInfo.get() | bit),
  isLevelExchanged: (bit: number) => kept.levelExchangedInfo.get() & bit,

  getRecordAllLevelState: plays.get,
  setRecordAllLevelState: plays.set,
  getRecordLevelStateByIndex: (level: number) => plays.get().find(({ levelTag }) => levelTag === level),
  addRecordLevelStateForPlay(level: number, more = 1) {
    const all = plays.get();
    const record = all.find(({ levelTag }) => levelTag === level);
    if (!record) return;
    record.playFrequency += more;
    plays.set(all);
  },
};
