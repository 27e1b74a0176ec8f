/*
 * Supplies the values that the game runs on until files arrive, and the forms that what arrives is
 * fitted to. In OnlineConfig.ts, tuned() spreads the fixed part in as it is, and passes the other
 * groups to fitted() with the first or second chapter's file. The list of hidden chapters is
 * replaced as a whole once the first chapter's file brings a record of its own. Spreading copies
 * only the outermost level, so nested objects of the fixed part stay shared between results: treat
 * them as read-only.
 */
import { ProductConfig } from './ProductConfig.ts';
import { settings } from './settings.ts';

/**
 * A level or count that play doesn't reach, so a comparison with it stays false without a separate
 * switch. It is also what tuned() puts in place of 0 for levelStrategyShowAfterLose.
 */
export const NEVER = Number.MAX_SAFE_INTEGER;
/**
 * The players' word for a tips card, built into the texts below once, while this module loads;
 * ProductConfig must therefore be complete by then.
 */
const KEY = ProductConfig.PropTipsCardName;

/** Chapters whose buttons hide until a gesture finds them, or until they are switched on. */
export const hiddenChapters: Record<string, { useEasterEggOperation?: number; activeState?: number } | undefined> = {
  levelOrder24: { useEasterEggOperation: 1 },
  levelOrder25: { useEasterEggOperation: 1 },
  levelOrder26: { useEasterEggOperation: 1 },
  levelOrder27: { useEasterEggOperation: 1, activeState: 0 },
  levelOrder28: { useEasterEggOperation: 1 },
  levelOrder29: { useEasterEggOperation: 1 },
  levelOrder31: { activeState: 0 },
};

/**
 * The quantities are written as runs of 5, 4, 5, 11 and 11 entries, so 36 in all, from 2 down to
 * 0.1; changing the length of a run moves all entries after it. The empty giveWay needs its cast,
 * or its type would allow no numbers.
 */
const presentMoney = {
  status: 0,
  minWithGZHCash: 5,
  minWithdrawCash: 15,
  initiateSmallLevel: 6,
  spaceNextSmallLevel: 30,
  spaceNextSmallLevel_1: [30],
  achieveWay: '再答对%d题即可获得一个现金红包',
  withFollowGZHNoAchieve: '余额未达到提现额度哦，继续加油答题',
  withFollowGZHUrl: '',
  withdrawCashNoAchieve: '暂未达到提现金额,请继续游戏',
  withdrawCashUrl: '',
  withdrawCashDurationLimit: 0,
  withdrawCashToEnergyMultiple: 4,
  withdrawCashDurationShowSmallLevel: 200,
  showInEachBigLevel: [1],
  quantity: [
    ...[2, 2, 1, 1.5, 1],
    ...Array<number>(4).fill(0.5),
    ...Array<number>(5).fill(0.3),
    ...Array<number>(11).fill(0.2),
    ...Array<number>(11).fill(0.1),
  ],
  giveWay: [] as number[],
};

/** What no file changes. */
export const fixed = {
  levelTellShareBubble: 2,
  tipsNumber: 2,
  noPass: false,
  levelPlayedResultWinVideoAD: {
    adjustNextBtnState: {
      delayShowSmallLevel: 5,
      timeToDisplayedVideoBtn: 5,
      nextLevel: [3, 5, 7, 6],
      btnText: '视频领取',
      notPlayed: `观看完视频才能获取${KEY}哦`,
    },
  },
  levelAdjustBannerAD: {
    nextSubject: {
      status: 0,
      delayShowSmallLevel: 8,
      timeIntervalToShowBanner: 0.8,
      timeToDisplayedBtn: 3,
      nextLevelRange: [2, 10],
    },
  },
  levelVideoADStatus: { TopbarTips: true, TipsCards: true, Tips: true, PlayedResultWin: false },
  peripheryShowBannerAD: true,
  presentMoney,
  encourageShare: false,
  increase: 0,
  shareHoldDuration: 4,
  levelShowBannerAD: 0,
  leveltopbarTipsVideoADUsePeriod: 60,
  leveltipscardsVideoADUsePeriod: 60,
  levelTipsCards: Number.MAX_VALUE,
  presentMoneyVideoAD: { status: 0, toodayFrequencyLimit: 0 },
};

/**
 * One empty list shared by many settings, so never push into it. While tuned() holds values back,
 * addTipsCardInGame of each chapter is this very array: a 12 added for one chapter would count in
 * all of them.
 */
export const noLevels: number[] = [];

/** What the first chapter's file sets for the whole game: in this form, and this if it doesn't. */
export const general = {
  levelForceVideo: { loseFrequency: 200, moveInterval: 0 },
  anyPlaceInterstitialAD: { delay: Number.MAX_VALUE, interval: Number.MAX_VALUE },
  levelPlayedResultWinInterstitialAD: { levelStartDelayShow: NEVER, frequency: 0.5 },
  startGift3VideoAD: {
    status: false,
    rewardTipsCard: 1,
    levelsShow: noLevels,
    notPlayed: `观看完视频才获得${KEY}哦!`,
    levelStartEasyClickAd: 0,
  },
  startGift8VideoAD: { levelsShow: noLevels },
  levelTipsUseAddTipsCardAD: noLevels,
  adVideoToUnlockLevelOrder: false,
  adVideoFrequencyLimitToUnlockLevelOrder: 1,
  useEasterEgg: false,
  easterEggWifeWiveByVideoAD: false,
  levelExchangeInStartScene: {
    levelStart: { levelOrder4: NEVER, levelOrder6: NEVER, levelOrder7: NEVER },
    wifePassword: settings.startCode,
  },
  shareVideoCutTemplateIdForDouyin: settings.videoCutTemplateId,
  autoShareVideoLevels: noLevels,
  peripheralShowMoreGame: false,
  levelWinShowMoreGame: 30,
  compensateStorageClearError: false,
  detectContentSecurityStrict: true,
};

/** What the second chapter's file sets. */
export const second = {
  nextLevelOrderEntrance2: { levelOpenLevelOrder3: 3 },
  useEasterEgg2: false,
  easterEggStartLevel2: { tipsCardsTitle: NEVER, tipsCardsInPlayerResult: NEVER, tipsCardsInTipsUseButton: NEVER },
  levelExchange2: {
    levelsShow: noLevels,
    tipscardPassword: settings.chapter2Codes[0],
    wifePassword: settings.chapter2Codes[1],
  },
};

/** From how many wrong moves on, and from which level on, the top bar shows its buttons; the same in all chapters. */
export const thresholds = { moreGameAfterLevel: 40, tipsAfterLose: 10, addTipsCardAfterLose: 15 };
