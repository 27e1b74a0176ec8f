import { judgeUpgrade } from '../core/judgeUpgrade.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { fetchLevel, levelAt } from '../core/levelAt.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import type { Node } from '../engine/node.ts';
import { comingScene, openScene, prefabs } from '../engine/scenes.ts';
import { AdUtils } from '../utils/AdUtils.ts';
import { Analytics } from '../utils/Analytics.ts';
import { rewardFilm } from '../utils/rewards.ts';
import { ShareUtil } from '../utils/ShareUtil.ts';
import { Toast } from '../utils/Toast.ts';
import { VideoRecorderButton } from '../utils/VideoRecorderButton.ts';
import { keepInSight } from './keepInSight.ts';
import type { Level } from './Level.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';
import { addPanel, type GrowPopup, panelOn, scriptOf } from './panels/addPanel.ts';
import type { LevelPlayedResult } from './panels/LevelPlayedResult.ts';
import { TextManager } from './TextManager.ts';
import { stageOf } from './visit.ts';

const { Instance: online, Status } = OnlineConfig;

/** Ends the film just before the result covers the picture. */
const LEAD = 0.03;

/** Seconds in which nothing covers the result: it rises, and its sentence is read. Whoever goes on sooner is spared. */
const READING = 2.5;

function stopFilm(level: Level, seconds: number) {
  const recorder = level.node.getBelow(VideoRecorderButton);
  if (!recorder) return;
  recorder.toastCanNotShareRecord = false;
  recorder.after(Math.max(0, seconds), recorder.stopRecord);
}

/** Whoever has played to the end is never left alone with a dead picture. */
function showResult(level: Level, type: LevelPlayedResultType, delay: number, arrived: () => void) {
  addPanel(
    level,
    'levels/LevelPlayedResult',
    level.resultNodeLocalZOrder,
    result => {
      level.setResultNode(result.node, type, delay);
      arrived();
    },
    fault => {
      console.error('[level]', fault);
      level.after(delay, () => {
        const news = type === LevelPlayedResultType.Win ? '恭喜过关！' : '这次没过关，再来一次';
        Toast.show(`${news}\n网络开小差，结果页没跟上`, 3);
        openScene(LevelOrderManager.getCurrentSelectScene());
      });
    },
  );
}

export function showLoss(level: Level, delay: number) {
  const stage = stageOf(level);
  if (stage) Analytics.levelFail(stage, { failFrequency: level.loseTime });
  showResult(level, LevelPlayedResultType.Lose, delay, () => stopFilm(level, delay));
}

function showPlainWin(level: Level, delay: number, arrived = () => {}) {
  showResult(level, LevelPlayedResultType.Win, delay, () => {
    arrived();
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
  const stage = stageOf(level);
  if (stage) Analytics.levelSuccess(stage, { failFrequency: level.loseTime });

  const plainly = () => showPlainWin(level, delay, () => stopFilm(level, delay - LEAD));
  const item = LevelOrderManager.getCurrentStartType() === 1 && news.find(({ isDue }) => isDue());
  if (!item) return plainly();

  prefabs.ask('levels/LevelPlayedResult');
  prefabs.ask(
    item.path,
    level.whileHere((_, make) => {
      if (!make) return plainly();
      stopFilm(level, delay - LEAD);
      const beside = level.node.parent!.add(make(), level.resultNodeLocalZOrder);
      beside.position = level.node.position;
      const popup = scriptOf<GrowPopup>(beside);
      if (popup.text) popup.text.text = praise(level);
      popup.showDelay(delay);
      level.after(delay, () => keepInSight(level));
      popup[item.closed] = level.whileHere(() => showPlainWin(level, 0.01));
      item.told();
    }),
  );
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
