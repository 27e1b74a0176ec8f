/*
 * Wraps single entries of the savegame in named calls and holds no state of its own. Many calls
 * are an entry's own `get` or `set` handed on as they are, so those functions must work without
 * their entry as `this`. Marks go in as 0 or 1. Videos, exchanged bits and play records are
 * instead read, changed and written back whole.
 */
import { asCount } from './forms.ts';
import { savegame } from './savegame.ts';

const { adVideoShowFrequencyForUnlockNewLevelOrder: videos, RecordAllLevelState: plays } = savegame;

/**
 * A chapter with no entry, or with an unusable one such as a negative number, counts as 0.
 */
const videosFor = (chapter: number) => asCount(videos.get()[chapter]) ?? 0;
/**
 * Copies the other chapters along, because the whole record is written: with { 2: 1 } stored,
 * setting chapter 3 to 4 gives { 2: 1, 3: 4 }.
 */
const setVideosFor = (chapter: number, count: number) => videos.set({ ...videos.get(), [chapter]: count });

/** What the game remembers of small things: what was shown, shared, watched, played and exchanged, and how often. */
export const counters = {
  setInLevel: (inLevel: boolean) => savegame.inLevel.set(Number(inLevel)),
  isInLevel: () => savegame.inLevel.get() !== 0,

  toldUserShareFunction: () => savegame.tellUserShareFunction.set(1),
  isToldUserShareFunction: savegame.tellUserShareFunction.get,
  setShareJudgeCallback: (on: boolean) => savegame.hasShareJudgeCallback.set(Number(on)),
  hasShareJudgeCallback: () => savegame.hasShareJudgeCallback.get() !== 0,
  addWXShareSameOpenGIDTodayInfoOneTime: () => savegame.wxShareSameOpenGIDTodayInfoTime.add(),
  getWXShareSameOpenGIDTodayInfoTime: savegame.wxShareSameOpenGIDTodayInfoTime.get,
  shouldInfoWXShareSameOpenGIDToday: () => savegame.wxShareSameOpenGIDTodayInfoTime.get() < Number.MAX_VALUE,

  setStartGiftWasShowed: () => savegame.showedStartGift.set(1),
  isStartGiftShowed: savegame.showedStartGift.get,
  addStartGiftShareFrequency: () => savegame.frequencyShareStartGift.add(),
  getStartGiftShareFrequency: savegame.frequencyShareStartGift.get,
  setStartGift2WasShowed: () => savegame.showedStartGift2.set(1),
  isStartGift2Showed: savegame.showedStartGift2.get,
  addStartGift2ShareFrequency: () => savegame.frequencyShareStartGift2.add(),
  getStartGift2ShareFrequency: savegame.frequencyShareStartGift2.get,
  addLevelTopbarShareFrequency: () => savegame.frequencyShareLevelTopbar.add(),
  getLevelTopbarShareFrequency: savegame.frequencyShareLevelTopbar.get,
  addPresentMoneyShareFrequency: () => savegame.frequencySharePresentMoney.add(),
  getPresentMoneyShareFrequency: savegame.frequencySharePresentMoney.get,

  setStartSceneVideoBtnWifeReceive: savegame.startSceneVideoBtnWifeReceive.set,
  getStartSceneVideoBtnWifeReceive: savegame.startSceneVideoBtnWifeReceive.get,

  setIpLocal: savegame.ipLocal.set,
  getIpLocal: savegame.ipLocal.get,

  resetUserRegisterDateTime(milliseconds = Date.now()) {
    savegame.userRegisterDateTime.set(milliseconds);
    console.log('GameConfig用户注册时间：', milliseconds);
  },
  getUserRegisterDateTime: () => new Date(savegame.userRegisterDateTime.get()),

  getAdVideoShowFrequencyForUnlockNewLevelOrder: videosFor,
  addAdVideoShowFrequencyForUnlockNewLevelOrder: (chapter: number, more = 1) =>
    setVideosFor(chapter, videosFor(chapter) + more),
  resetAdVideoShowFrequencyForUnlockNewLevelOrder: (chapter: number) => setVideosFor(chapter, 0),

  // `bit` is a mask, not a position: 1 joined with 4 becomes 5, and joining 4 again leaves 5.
  // Bitwise operators work on 32 bits, so larger masks don't fit.
  setLevelExchanged: (bit: number) => savegame.levelExchangedInfo.set(savegame.levelExchangedInfo.get() | bit),
  // Gives the masked number, not a boolean: with 5 stored, asking for 4 gives 4 and asking for 2
  // gives 0.
  isLevelExchanged: (bit: number) => savegame.levelExchangedInfo.get() & bit,

  getRecordAllLevelState: plays.get,
  setRecordAllLevelState: plays.set,
  getRecordLevelStateByIndex: (level: number) => plays.get().find(({ levelTag }) => levelTag === level),
  // A level without a record is ignored and nothing is written. `record` is an element of `all`,
  // so raising it in place and then storing `all` is enough.
  addRecordLevelStateForPlay(level: number, more = 1) {
    const all = plays.get();
    const record = all.find(({ levelTag }) => levelTag === level);
    if (!record) return;
    record.playFrequency += more;
    plays.set(all);
  },
};
