import { type Chapter, eachChapter, named } from './chapters.ts';
import { asNumber, asNumbers, asRecord, asSwitch, asText } from './forms.ts';
import { ProductConfig } from './ProductConfig.ts';
import { settings } from './settings.ts';

enum Status {
  InReview,
  OnMarket,
}

/** The files that have arrived so far, as they were read, and the city that the player is in. */
export interface Arrived {
  /** The first chapter's file speaks for the whole game. */
  chapters: Partial<Record<Chapter, any>>;
  /** Rules over all games of the house. */
  control?: any;
  /** Chapter 1's levels that open or offer something. */
  marks?: Record<string, unknown>;
  city?: string;
}

const NEVER = Number.MAX_SAFE_INTEGER;
const KEY = ProductConfig.PropTipsCardName;

/** Chapters whose buttons hide until a gesture finds them, or until they are switched on. */
const hiddenChapters: Record<string, { useEasterEggOperation?: number; activeState?: number } | undefined> = {
  levelOrder24: { useEasterEggOperation: 1 },
  levelOrder25: { useEasterEggOperation: 1 },
  levelOrder26: { useEasterEggOperation: 1 },
  levelOrder27: { useEasterEggOperation: 1, activeState: 0 },
  levelOrder28: { useEasterEggOperation: 1 },
  levelOrder29: { useEasterEggOperation: 1 },
  levelOrder31: { activeState: 0 },
};

const chapterControls = (control: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(control).filter(([, entry]) => asRecord(entry))) as typeof hiddenChapters;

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
const fixed = {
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

function statusSaid(reviewVersion: unknown) {
  if (!asText(reviewVersion)) return ProductConfig.isTmpForQuenbyHessel ? Status.OnMarket : Status.InReview;
  return reviewVersion === ProductConfig.WXReleaseVersion ? Status.InReview : Status.OnMarket;
}

/** Values that ask much of the player wait for the market, the switch over all games, and a city that isn't shielded. */
function releases(status: Status, control: any, city?: string) {
  const { Status: on, ShieldZone } = control?.Function?.HugeProfits ?? {};
  if (status === Status.InReview || !asSwitch(on)) return false;
  const shielded: unknown[] = Array.isArray(ShieldZone?.City) ? ShieldZone.City : [];
  return ProductConfig.WXEnableDebug || (city !== undefined && !shielded.includes(city));
}

/**
 * All that can be tuned without a new build. It follows from what has arrived and from nothing else,
 * so the order of arrival makes no difference.
 */
export function tuned({ chapters, control, marks = {}, city }: Arrived) {
  const main = chapters[1] ?? {};
  const status = statusSaid(main.reviewVersion);
  const released = releases(status, control, city);
  const held = <Value>(value: Value | undefined) => (released ? value : undefined);

  const { leveltopbarButtonShow: buttons, levelForceVideo, startGift3VideoAD: gift3, adOptimize } = main;
  const thresholds = {
    moreGameAfterLevel: asNumber(buttons?.moreGameAfterLevel) ?? 40,
    tipsAfterLose: asNumber(buttons?.tipsAfterLose) ?? 10,
    addTipsCardAfterLose: asNumber(buttons?.addTipsCardAfterLose) ?? 15,
  };
  const { levelExchangeInStartScene: exchange, levelExchangeInStartSceneV2: exchangeV2 } = main;
  const newCodes: unknown[] = Array.isArray(exchangeV2?.wifesPassword) ? exchangeV2.wifesPassword : [];
  const second = chapters[2] ?? {};

  return {
    ...fixed,
    status,

    levelForceVideo: {
      loseFrequency: asNumber(levelForceVideo?.loseFrequency) || 200,
      moveInterval: asNumber(levelForceVideo?.moveInterval) ?? 0,
    },
    anyPlaceInterstitialAD: {
      delay: asNumber(main.anyPlaceInterstitialAD?.delay) ?? Number.MAX_VALUE,
      interval: asNumber(main.anyPlaceInterstitialAD?.interval) ?? Number.MAX_VALUE,
    },
    levelPlayedResultWinInterstitialAD: {
      levelStartDelayShow: held(asNumber(main.levelPlayedResultWinInterstitialAD?.levelStartDelayShow)) ?? NEVER,
      frequency: asNumber(main.levelPlayedResultWinInterstitialAD?.frequency) ?? 0.5,
    },
    levelTipsUseAddTipsCardAD: asNumbers(adOptimize?.tips) ?? asNumbers(main.levelTipsUseAddTipsCardAD) ?? [],
    levelWinUseAddTipsCardAD: asNumbers(adOptimize?.nextLevel) ?? asNumbers(main.levelWinUseAddTipsCardAD) ?? [],
    levelWinUseAddTipsCardAD2:
      asNumbers(second.adOptimize2?.nextLevel) ?? asNumbers(second.levelWinUseAddTipsCardAD2) ?? [],

    startGift3VideoAD: {
      status: held(asNumber(gift3?.status)) ?? 0,
      rewardTipsCard: asNumber(gift3?.rewardTipsCard) ?? 1,
      levelsShow: Object.keys(marks)
        .filter(level => marks[level] === 'AD')
        .map(Number),
      notPlayed: asText(gift3?.notPlayed) ?? `观看完视频才获得${KEY}哦!`,
      /** A file that speaks of the gift but not of this means no level. */
      levelStartEasyClickAd: asNumber(gift3?.levelStartEasyClickAd) ?? (gift3 ? NEVER : 0),
    },
    startGift8VideoAD: {
      levelsShow: asNumbers(adOptimize?.gift) ?? asNumbers(main.startGift8VideoAD?.levelsShow) ?? [],
    },

    adVideoToUnlockLevelOrder: asSwitch(main.adVideoToUnlockLevelOrder) ?? false,
    adVideoFrequencyLimitToUnlockLevelOrder: asNumber(main.adVideoFrequencyLimitToUnlockLevelOrder) ?? 1,
    levelOrderActiveControl: chapterControls(asRecord(main.levelOrderActiveControl) ?? hiddenChapters),
    nextLevelOrderEntrance2: {
      levelOpenLevelOrder3: asNumber(second.nextLevelOrderEntrance2?.levelOpenLevelOrder3) ?? 3,
    },

    useEasterEgg: asSwitch(main.useEasterEgg) ?? false,
    useEasterEgg2: asSwitch(second.useEasterEgg2) ?? false,
    easterEggWifeWiveByVideoAD: asSwitch(main.easterEggWifeWiveByVideoAD) ?? false,
    easterEggStartLevel2: {
      tipsCardsTitle: asNumber(second.easterEggStartLevel2?.tipsCardsTitle) ?? NEVER,
      tipsCardsInPlayerResult: asNumber(second.easterEggStartLevel2?.tipsCardsInPlayerResult) ?? NEVER,
      tipsCardsInTipsUseButton: asNumber(second.easterEggStartLevel2?.tipsCardsInTipsUseButton) ?? NEVER,
    },
    levelExchangeInStartScene: {
      levelStart: {
        levelOrder4: asNumber(exchange?.levelStart?.levelOrder4) ?? NEVER,
        levelOrder6: asNumber(exchange?.levelStart?.levelOrder6) ?? NEVER,
        levelOrder7: asNumber(exchange?.levelStart?.levelOrder7) ?? NEVER,
      },
      wifePassword: asText(exchange?.wifePassword) ?? settings.startCode,
    },
    levelExchange2: {
      levelsShow: asNumbers(second.levelExchange2?.levelsShow) ?? [],
      tipscardPassword: asText(second.levelExchange2?.tipscardPassword) ?? settings.chapter2Codes[0],
      wifePassword: asText(second.levelExchange2?.wifePassword) ?? settings.chapter2Codes[1],
    },
    levelExchangeInStartSceneV2: {
      wifesPassword: Array.from(
        { length: Math.max(settings.companionCodes.length, newCodes.length) },
        (_, position) => asText(newCodes[position]) ?? settings.companionCodes[position] ?? '',
      ),
    },

    shareVideoCutTemplateIdForDouyin: asText(main.shareVideoCutTemplateIdForDouyin) ?? settings.videoCutTemplateId,
    autoShareVideoLevels: asNumbers(main.autoShareVideoLevels) ?? [],
    peripheralShowMoreGame: asSwitch(main.peripheralShowMoreGame) ?? false,
    levelWinShowMoreGame: asNumber(main.levelWinShowMoreGame) || 30,
    compensateStorageClearError: asSwitch(main.compensateStorageClearError) ?? false,
    detectContentSecurityStrict: asSwitch(main.detectContentSecurityStrict) ?? true,

    ...eachChapter(chapter => {
      const file = chapters[chapter] ?? {};
      const own = (name: string) => file[named(name, chapter)];
      const levelCount = asNumber(own('levelCount')) ?? 0;
      return {
        levelCount: levelCount >= 1 ? Math.floor(levelCount) : ProductConfig[named('LevelCount', chapter)],
        /** One set of thresholds serves every chapter. */
        leveltopbarButtonShow: {
          ...thresholds,
          addTipsCardInGame:
            held(asNumbers(own('adOptimize')?.button) ?? asNumbers(own('leveltopbarButtonShow')?.addTipsCardInGame)) ??
            [],
        },
        levelStrategyShowAfterLose:
          held(asNumber(own('adOptimize')?.strategy) || asNumber(own('levelStrategyShowAfterLose'))) || NEVER,
        followDouyinToUnlockLevelOrder: asSwitch(own('followDouyinToUnlockLevelOrder')) ?? false,
        analyticsLevels: asNumbers(own('analyticsLevels')) ?? [],
      };
    }),
  };
}

/** The value that stands for now; they all change in place when something arrives. */
const Instance = {
  ...tuned({ chapters: {} }),

  /** The entry of a list of variants that is in use; the last one where the list is too short. */
  getObjectByIncreaseIndex: <Entry>(list: Entry[]) => list[Instance.increase] ?? list.at(-1),
};

export const OnlineConfig = {
  Instance,
  Status,
  Event: Object.freeze({ Update: 'OnlineConfigEventUpdate', UpdateStatus: 'OnlineConfigEventUpdateStatus' }),
  PresentMoneyGiveWay: Object.freeze({ Receive: 0, AdVideo: 1, Share: 2 }),
};
