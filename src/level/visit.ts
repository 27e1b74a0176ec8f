import { type Chapter, named } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { isPanelOpen } from '../engine/panel.ts';
import { beforeNextScene } from '../engine/scenes.ts';
import { keepSilhouettes } from '../engine/silhouettes.ts';
import { halt } from '../engine/timers.ts';
import { AdUtils } from '../utils/AdUtils.ts';
import { Analytics } from '../utils/Analytics.ts';
import { AnalyticsLevel } from '../utils/AnalyticsLevel.ts';
import { giveKeys } from '../utils/rewards.ts';
import { excuseDelay, Toast } from '../utils/Toast.ts';
import { offerGifts } from './gifts.ts';
import type { Level } from './Level.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';
import { fetchOutcome } from './outcome.ts';
import { addPanel } from './panels/addPanel.ts';
import { Springs } from './Springs.ts';

const { Instance: memory } = GameConfig;

/** Under this name the ad kit counts the level; most levels have none. */
export const stageOf = ({ levelIndex }: Level) =>
  AnalyticsLevel.get(levelIndex, LevelOrderManager.getCurrentStartType());

/** Lets the player choose the level from now on. */
function unlock(level: number) {
  if (!LevelOrderManager.getLastLevelArrayOf20Range().includes(level)) LevelOrderManager.addLastLevelOf20Range(level);
}

/** For whoever had left the level before the video came that skips it. Who has won it by then gets a key. */
export function passOver(level: number, chapter: Chapter) {
  if (memory[named('getWonLevels', chapter)]().includes(level)) return giveKeys();
  memory[named('winLevel', chapter)](level);
  Toast.show(`第${level}关已跳过`);
}

/** All that goes on around a level from its first frame to the next scene. The one before took so many wrong moves. */
export function beginVisit(level: Level, lostBefore: number) {
  const { audioManager, levelName } = level;
  const levelIndex = LevelOrderManager.getCurrentLevelOrder().getLevelByLevelClassFile(levelName);
  level.levelIndex = levelIndex;
  unlock(LevelOrderManager.getCurrentGameCurrentLevel());
  Analytics.event({ eventId: 'View_show', extra: { GameUI_show: 1 } });
  // A level that the chapter doesn't have leaves no trace in its progress.
  if (levelIndex > 0) LevelOrderManager.setCurrentGameCurrentLevel(levelIndex);
  audioManager.Instance.playMusicWX(audioManager.AudioName.bg);
  level.announceStart();
  AdUtils.hideBanner();
  memory.setInLevel(true);
  beforeNextScene(() => endVisit(level));

  // Whoever reads a panel loses no ground meanwhile.
  halt(node => isPanelOpen() && level.playedResultType === LevelPlayedResultType.Playing && level.isOfPuzzle(node));
  keepSilhouettes(level.pictures);
  level.node.attach(new Springs());
  surround(level, lostBefore);
  level.node.once(level.onAllUsefulResDownloadedStartFunction, fetchOutcome);
  // Whoever is in a panel, or at the result, doesn't wait for it.
  excuseDelay(() => level.node.alive && level.isUndecided && !isPanelOpen() && !level.isAllUsefulResHasData());
  if (!level.shouldDelayAutoStartRecord) level.startRecord();
  const stage = stageOf(level);
  if (stage) Analytics.levelStart(stage);
}

function endVisit(level: Level) {
  halt();
  memory.setInLevel(false);
  level.announceEnd();
}

function surround(level: Level, lostBefore: number) {
  const { levelIndex } = level;
  addPanel(level, 'levels/LevelTopBar', level.topbarNodeLocalZOrder, bar => bar.setLevelIndex(levelIndex));
  // Tips are found by the level's number.
  if (levelIndex > 0)
    addPanel(level, 'levels/LevelTips', level.tipsNodeLocalZOrder, tips => tips.setLevelIndex(levelIndex));
  addPanel(level, 'levels/LevelTipsCards', level.tipsCardsNodeLocalZOrder, keys => {
    keys.level = levelIndex;
    keys.setShowScene('levelScene');
  });
  if (LevelOrderManager.getCurrentStartType() !== 1) return;
  addPanel(level, 'levels/LevelForceVideo', level.forceVideoNodeLocalZOrder, video => {
    video.setLevelIndex(levelIndex);
    video.showByLoseTime(level.loseTime);
  });
  offerGifts(level);
  if (ProductConfig.UseLevelHelp && lostBefore === 8)
    level.node.once(level.onAllUsefulResDownloadedStartFunction, () => level.addLevelHelp());
}
