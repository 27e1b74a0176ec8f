import { type Chapter, eachChapter, named } from './chapters.ts';
import { asAmount, asNumber, asRecord, asSwitch, asWritten, fitted } from './forms.ts';
import { levelsMarked } from './grow.ts';
import { fixed, general, hiddenChapters, NEVER, noLevels, second, thresholds } from './OnlineConfigDefaultValue.ts';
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

const chapterControls = (control: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(control).filter(([, entry]) => asRecord(entry))) as typeof hiddenChapters;

/** New codes take the places of the old ones, as far as they are given. */
function codes(came: unknown) {
  const all = [...settings.companionCodes];
  if (Array.isArray(came)) for (const [place, code] of came.entries()) all[place] = asWritten(code) ?? all[place];
  return all;
}

function statusSaid(file: any) {
  const reviewVersion = asWritten(file.reviewVersion);
  if (!reviewVersion) return ProductConfig.isTmpForQuenbyHessel ? Status.OnMarket : Status.InReview;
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
export function tuned({ chapters, control, marks, city }: Arrived) {
  const main = chapters[1] ?? {};
  const status = statusSaid(main);
  const released = releases(status, control, city);
  const held = <Value>(value: Value, otherwise: Value) => (released ? value : otherwise);

  const set = fitted(general, main);
  const { tips, gift } = fitted(
    { tips: set.levelTipsUseAddTipsCardAD, gift: set.startGift8VideoAD.levelsShow },
    main.adOptimize,
  );

  const everywhere = {
    ...fixed,
    ...set,
    ...fitted(second, chapters[2]),
    status,
    levelTipsUseAddTipsCardAD: tips,
    startGift8VideoAD: { levelsShow: gift },
    startGift3VideoAD: {
      ...set.startGift3VideoAD,
      status: held(set.startGift3VideoAD.status, false),
      rewardTipsCard: asAmount(set.startGift3VideoAD.rewardTipsCard) ?? general.startGift3VideoAD.rewardTipsCard,
      levelsShow: levelsMarked(marks, 'AD'),
      /** A file that speaks of the gift, but not of this, means no level. */
      levelStartEasyClickAd:
        asNumber(main.startGift3VideoAD?.levelStartEasyClickAd) ?? (main.startGift3VideoAD ? NEVER : 0),
    },
    levelPlayedResultWinInterstitialAD: {
      ...set.levelPlayedResultWinInterstitialAD,
      levelStartDelayShow: held(set.levelPlayedResultWinInterstitialAD.levelStartDelayShow, NEVER),
    },
    levelForceVideo: {
      ...set.levelForceVideo,
      loseFrequency: set.levelForceVideo.loseFrequency || general.levelForceVideo.loseFrequency,
    },
    levelWinShowMoreGame: set.levelWinShowMoreGame || general.levelWinShowMoreGame,
    levelExchangeInStartSceneV2: { wifesPassword: codes(main.levelExchangeInStartSceneV2?.wifesPassword) },
    levelOrderActiveControl: chapterControls(asRecord(main.levelOrderActiveControl) ?? hiddenChapters),
  };

  const buttons = fitted(thresholds, main.leveltopbarButtonShow);
  const inChapters = eachChapter(chapter => {
    const own = (name: string) => chapters[chapter]?.[named(name, chapter)];
    const built = ProductConfig[named('LevelCount', chapter)];
    const levelCount = Math.floor(fitted(built, own('levelCount')));
    const { button, nextLevel, strategy } = fitted(
      {
        button: fitted(noLevels, own('leveltopbarButtonShow')?.addTipsCardInGame),
        nextLevel: fitted(noLevels, own('levelWinUseAddTipsCardAD')),
        strategy: 0,
      },
      own('adOptimize'),
    );
    return {
      levelCount: levelCount > 0 ? levelCount : built,
      leveltopbarButtonShow: { ...buttons, addTipsCardInGame: held(button, noLevels) },
      levelStrategyShowAfterLose: held(strategy || fitted(0, own('levelStrategyShowAfterLose')), 0) || NEVER,
      levelWinUseAddTipsCardAD: nextLevel,
      followDouyinToUnlockLevelOrder: fitted(false, own('followDouyinToUnlockLevelOrder')),
      analyticsLevels: fitted(noLevels, own('analyticsLevels')),
    };
  });

  // Spreading so many fields takes ten times as long.
  return Object.assign(everywhere, inChapters);
}

/** The values that stand for now; they change in place when something arrives. */
const Instance = {
  ...tuned({ chapters: {} }),

  /** The entry of a list of variants that is in use; the last one where the list is too short. */
  getObjectByIncreaseIndex: <Entry>(list: Entry[]) => list[Instance.increase] ?? list.slice(-1)[0],
};

export const OnlineConfig = {
  Instance,
  Status,
  Event: Object.freeze({ Update: 'OnlineConfigEventUpdate', UpdateStatus: 'OnlineConfigEventUpdateStatus' }),
  PresentMoneyGiveWay: Object.freeze({ Receive: 0, AdVideo: 1, Share: 2 }),
};
