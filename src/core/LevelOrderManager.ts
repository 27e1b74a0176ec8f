import { currentStartLevelOrder, eachChapter, LevelOrderTitle, levelCountOf, named } from './chapters.ts';
import { GameConfig } from './GameConfig.ts';
import { LevelOrders } from './LevelOrder.ts';
import { OnlineConfig } from './OnlineConfig.ts';
import { ProductConfig } from './ProductConfig.ts';

const { Instance } = GameConfig;

/** What bears this name in the chapter that the player is in. */
const here = <Name extends string>(name: Name) => named(name, currentStartLevelOrder);

/** Whether the films of a chapter are ranked; without one, of the current chapter. */
export const isRanked = (chapter: number = currentStartLevelOrder) =>
  ProductConfig.LevelOrderTypeForVideoTop50.includes(chapter);

/** The current chapter, for everyone who doesn't want to know which it is. */
export const LevelOrderManager = {
  getCurrentStartType: () => currentStartLevelOrder,
  getCurrentLevelOrder: () => LevelOrders[here('LevelOrder')],
  getCurrentLevelOrderTitle: () => LevelOrderTitle[currentStartLevelOrder],
  /** Where the levels of the chapter are chosen. */
  getCurrentSelectScene: () => (isRanked() ? 'LevelOrderSelectSceneV2' : 'LevelSelectSceneV2'),
  getCurrentGameLevelCount: () => GameConfig[here('LevelCount')],

  getCurrentGameLastLevel: () => Instance[here('getLastLevel')](),
  setCurrentGameLastLevel: (level: number) => Instance[here('setLastLevel')](level),
  getCurrentGameWonLevels: () => Instance[here('getWonLevels')](),
  winCurrentGameLevel: (level: number) => Instance[here('winLevel')](level),
  getCurrentGameCurrentLevel: () => Instance[here('getCurrentLevel')](),
  setCurrentGameCurrentLevel: (level: number) => Instance[here('setCurrentLevel')](level),
  getCurrentGameTipsExistCount: (position?: number) => Instance[here('getTipsExistCount')](position),
  setCurrentGameTipsExistCount: (position?: number) => Instance[here('setTipsExistCount')](position),
  getLastLevelArrayOf20Range: () => Instance[here('getLastLevelArrayOf20Range')](),
  addLastLevelOf20Range: (level?: number) => Instance[here('addLastLevelOf20Range')](level),

  /** The network may shorten a chapter, never lengthen it. Takes effect only when a screen asks for it. */
  updateGameLevelCount() {
    Object.assign(
      GameConfig,
      eachChapter(chapter => ({
        LevelCount: Math.min(OnlineConfig.Instance[named('levelCount', chapter)], levelCountOf(chapter)),
      })),
    );
  },
};
