/*
 * Gathers the constants of a build from the settings and the chapter table into one object,
 * evaluated once on first import. The addresses of the chapter files are collected beforehand and
 * spread in, so their keys exist only where they apply. Lists of ad places become maps from name
 * to name, and from these come the maps from place to ad unit. Other modules read the object while
 * they load, so importing them here would risk a cycle that finds it unfinished.
 */
import { chapters, eachChapter, levelCountOf, type Named } from './chapters.ts';
import { settings } from './settings.ts';

/**
 * The parts are joined as they are, so configHost must end with its own slash.
 */
const controlFolder = `${settings.configHost}releases/game_1/quenby-and-g1-42/control/`;

/** Besides the first chapter, these have files of their own: their values, and another order of their levels. */
const tunedChapters = [6, 7, 8, 9, 10] as const;

/**
 * Here the chapter's number stands in the middle, as in OnlineConfig10Key, and the first chapter
 * has none.
 */
type ChapterFile = `OnlineConfig${Named<''>}Key` | `OnlineConfigLevelOrder${Named<''>}Key`;
const chapterFiles: Partial<Record<ChapterFile, string>> = {};
// In a test build the keys are missing altogether, not merely undefined.
if (!settings.testBuild) {
  chapterFiles.OnlineConfigKey = `${controlFolder}config.json`;
  chapterFiles.OnlineConfigLevelOrderKey = `${controlFolder}level_order.json`;
  for (const chapter of tunedChapters) {
    chapterFiles[`OnlineConfig${chapter}Key`] = `${controlFolder}config_${chapter}.json`;
    chapterFiles[`OnlineConfigLevelOrder${chapter}Key`] = `${controlFolder}level_order_${chapter}.json`;
  }
}

const places = <Place extends string>(...names: Place[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { [Name in Place]: Name };

const WXVideoAdLocation = places(
  'Default',
  'LevelTopbarTips',
  'LevelTopbarSkip',
  'LevelTipscards',
  'LevelTips',
  'LevelForceVideo',
  'LevelPlayedResultLoseTip',
  'LevelPlayedResultWin',
  'PresentMoney',
  'StartGift3',
  'StartGift8',
  'OtherGift',
  'WivePrefab',
  'NewLevelOrderLocker',
);
const WXInterstitialAdLocation = places('Default', 'LevelPlayedResultWin', 'AnyPlace');

/**
 * The places are taken from the map itself, so a name added there gets the unit without further
 * work.
 */
const sameUnit = <Place extends string>(location: Record<Place, Place>, unit: string) =>
  Object.fromEntries(Object.keys(location).map(name => [name, unit])) as Record<Place, string>;

/** What this build is, and what it never changes while it runs. */
export const ProductConfig = {
  isTmpForQuenbyHessel: settings.testBuild,
  GameName: 'Tolvarin',
  Channel: 'pommel-and-g1-42',
  WXReleaseVersion: '1.0.2',
  WXEnableDebug: settings.debug,
  LevelNoPassForReviewer: Number.MAX_SAFE_INTEGER,

  ...eachChapter(chapter => ({ LevelCount: levelCountOf(chapter) })),
  LevelOrderCount: Math.max(...chapters),
  LevelOrderTypeForVideoTop50: [104, 100, 101, 102, 103],

  HasVirtualCoinkey: false as boolean,
  UseLevelHelp: false as boolean,
  HideToggleAd: true as boolean,
  UseUpstairsPartnerSdk: false as boolean,
  PropTipsCardUnitName: '把',
  PropTipsCardName: '钥匙',

  WXVideoAdLocation,
  WXInterstitialAdLocation,
  WXBannerAd: false as boolean,
  WXVideoAd: false as boolean,
  WXInterstitialAd: true as boolean,
  WXBannerAdUnitId: settings.bannerAdUnitId,
  WXVideoAdUnitId: sameUnit(WXVideoAdLocation, settings.videoAdUnitId),
  WXInterstitialAdUnitId: sameUnit(WXInterstitialAdLocation, settings.interstitialAdUnitId),

  ...chapterFiles,
  OnlineConfigKeyForPlatform: `${settings.configHost}control/config.json`,
  OnlineConfigLevelConfigKey: `${controlFolder}level_config.json`,
  ResDomainName: settings.imageHost,
  ServeDomainName: settings.developerService,
  SubPackage: {} as Record<string, unknown>,
};
