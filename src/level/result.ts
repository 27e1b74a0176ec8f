import { judgeUpgrade } from '../core/judgeUpgrade.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { fetchLevel, levelAt } from '../core/levelAt.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import type { Node } from '../engine/node.ts';
import { race } from '../engine/race.ts';
import { comingScene, type Maker, prefabs } from '../engine/scenes.ts';
import { playTime } from '../engine/timers.ts';
import { AdUtils } from '../utils/AdUtils.ts';
import { Analytics } from '../utils/Analytics.ts';
import { rewardFilm } from '../utils/rewards.ts';
import { ShareUtil } from '../utils/ShareUtil.ts';
import { Toast } from '../utils/Toast.ts';
import { VideoRecorderButton } from '../utils/VideoRecorderButton.ts';
import { keepInSight } from './keepInSight.ts';
import type { Level } from './Level.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';
import { leaveLevel } from './leave.ts';
import { addPanel, type GrowPopup, panelOn, scriptOf } from './panels/addPanel.ts';
import type { LevelPlayedResult } from './panels/LevelPlayedResult.ts';
import { TextManager } from './TextManager.ts';
import { stageOf } from './visit.ts';

const { Instance: online, Status } = OnlineConfig;

/** Ends the film just before the result covers the picture. */
const LEAD = 0.03;

/** Seconds for which the result, when it is due, still waits for news of the household. */
const FOR_NEWS = 1.5;

/** … and for which the player then waits for the result itself. */
const FOR_RESULT = 4;

/** Seconds in which nothing covers the result: it rises, and its sentence is read. Whoever goes on sooner is spared. */
const READING = 2.5;

function stopFilm(level: Level, seconds: number) {
  const recorder = level.node.getBelow(VideoRecorderButton);
  if (!recorder) return;
  recorder.toastCanNotShareRecord = false;
  recorder.after(Math.max(0, seconds), recorder.stopRecord);
}

/** Tells how many of the seconds from now on are left. */
function countdown(seconds: number) {
  const end = playTime() + seconds;
  return () => Math.max(0.01, end - playTime());
}

/** Whoever has played to the end is never left alone with a dead picture. */
function showResult(level: Level, type: LevelPlayedResultType, delay: number, arrived: (delay: number) => void) {
  const left = countdown(delay);
  const leave = () => {
    if (comingScene()) return;
    const news = type === LevelPlayedResultType.Win ? '恭喜过关！' : '这次没过关，再来一次';
    Toast.show(`${news}\n网络开小差，结果页没跟上`, 3);
    leaveLevel();
  };
  level.after(delay + FOR_RESULT, leave);
  addPanel(
    level,
    'levels/LevelPlayedResult',
    level.resultNodeLocalZOrder,
    result => {
      level.cancel(leave);
      level.setResultNode(result.node, type, left());
      arrived(left());
    },
    fault => {
      console.error('[level]', fault);
      level.cancel(leave);
      level.after(left(), leave);
    },
  );
}

export function showLoss(level: Level, delay: number) {
  const stage = stageOf(level);
  if (stage) Analytics.levelFail(stage, { failFrequency: level.loseTime });
  showResult(level, LevelPlayedResultType.Lose, delay, left => stopFilm(level, left));
}

function showPlainWin(level: Level, delay: number, arrived: (delay: number) => void = () => {}) {
  showResult(level, LevelPlayedResultType.Win, delay, left => {
    arrived(left);
    const next = levelAt(level.levelIndex + 1);
    if (next) fetchLevel(next);
  });
}

/** The level's own line praises a solution that whoever skips it hasn't seen yet. */
const praise = ({ isSkipped, levelIndex }: Level) =>
  isSkipped ? '先跳过这一关，答案以后再来找' : (TextManager.instance.winText(levelIndex) ?? '');

const { canUpGradeHero, canUpGradeHouse, canUpGradeWife, ...judge } = judgeUpgrade;
const folder = 'common/GrowSystem/prefab';

/** Good news that a win in chapter 1 may bring; the first that is due is told before the result. */
const news = [
  { path: `${folder}/upgradeHeroPrefab`, isDue: canUpGradeHero, closed: 'onDestroyCallback', told() {} },
  {
    path: `${folder}/upgradeHousePrefabTips`,
    isDue: () => canUpGradeHouse() && judge.shouldTipsUpGradeHouse(),
    closed: 'onCloseCallback',
    told: judge.tippedLastUpGradeHouse,
  },
  {
    path: `${folder}/upgradeWifePrefabTips`,
    isDue: () => canUpGradeWife() && judge.shouldTipsUpGradeWife(),
    closed: 'onCloseCallback',
    told: judge.tippedLastUpGradeWife,
  },
] as const;

export function showWin(level: Level, delay: number) {
  const left = countdown(delay);
  const plainly = () => showPlainWin(level, left(), seconds => stopFilm(level, seconds - LEAD));
  const item = LevelOrderManager.getCurrentStartType() === 1 && news.find(({ isDue }) => isDue());
  if (!item) return plainly();

  prefabs.ask('levels/LevelPlayedResult');
  // What comes later is told after the next win.
  const first = race();
  level.after(delay + FOR_NEWS, first(plainly));
  const tell = first((_?: Error, make?: Maker) => {
    if (!make) return plainly();
    stopFilm(level, left() - LEAD);
    const beside = level.node.parent!.add(make(), level.resultNodeLocalZOrder);
    beside.position = level.node.position;
    const popup = scriptOf<GrowPopup>(beside);
    if (popup.text) popup.text.text = praise(level);
    popup.showDelay(left());
    level.after(left(), () => keepInSight(level));
    popup[item.closed] = level.whileHere(() => showPlainWin(level, 0.01));
    item.told();
  });
  prefabs.ask(item.path, level.whileHere(tell));
}

/** Gets the result screen ready out of sight, and brings it in after the delay. */
export function revealResult(level: Level, node: Node, type: LevelPlayedResultType, delay: number) {
  const { levelIndex } = level;
  const result = scriptOf<LevelPlayedResult>(node);
  result.container.active = false;
  result.setLevelResult(type, levelIndex);
  if (level.isSkipped) result.text.text = praise(level);
  result.after(delay, () => {
    // The result has its own.
    panelOn(level.node, 'levels/LevelTopBar')?.moreGameButton.destroy();
    keepInSight(level);
    result.container.active = true;
    if (online.status === Status.OnMarket && online.autoShareVideoLevels.includes(levelIndex))
      result.after(0.5, () => ShareUtil.shareLastVideo({ success: rewardFilm }));
    // Whoever waits for the next scene has gone on, too.
    result.after(READING, () => comingScene() || AdUtils.showInterstitialLevelPlayedResultWin());
    AdUtils.showBanner();
    AdUtils.setAutoRefreshBanner(false);
  });
}
