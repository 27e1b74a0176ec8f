import { named } from '../core/chapters.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import type { Level } from './Level.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';
import { LevelStyle } from './LevelStyle.ts';
import { offerPanel, panelOn } from './panels/addPanel.ts';

const { Instance: online, Status } = OnlineConfig;

/** After so many wrong moves the player is told of a way on, and then again after as many. */
const PATIENCE = 4;

/** Those that have said what they say about wrong moves, or are about to. */
const teasing = new WeakSet<Level>();

function tease(level: Level) {
  const line = panelOn(level.node, 'levels/LevelPlayedResultLabel');
  if (line) return line.hop();
  if (teasing.has(level) || LevelOrderManager.getCurrentStartType() >= LevelStyle.HideLoseTextDataLevels.Start) return;
  teasing.add(level);
  offerPanel(level, 'levels/LevelPlayedResultLabel', level.topbarNodeLocalZOrder, label =>
    label.setLevelResult(LevelPlayedResultType.Lose, level.levelIndex),
  );
}

/** What a wrong move brings out: the longer somebody is stuck, the more is offered. */
export function offerHelp(level: Level) {
  const { node, levelIndex, loseTime } = level;
  const chapter = LevelOrderManager.getCurrentStartType();
  const onMarket = online.status === Status.OnMarket;
  const topBar = panelOn(node, 'levels/LevelTopBar');

  if (topBar) {
    const { tipsAfterLose, addTipsCardAfterLose } = online.leveltopbarButtonShow;
    const isDue = (after: number) => after > 0 && after <= loseTime;
    topBar.tipsButton.node.active = isDue(tipsAfterLose);
    topBar.addTipsCardButton.node.active = isDue(addTipsCardAfterLose);
  }

  if (topBar && chapter === 1) {
    if (levelIndex > 0 && levelIndex < online.levelTellShareBubble) {
      if (loseTime >= PATIENCE) topBar.showTipsButtonBubbleGuideUserUesing();
    } else if (onMarket) {
      if (loseTime === PATIENCE) topBar.showShareButtonBubbleTellUserFunction();
      else if (loseTime % PATIENCE === 0) topBar.drawUserAttention(topBar.shareButton);
    }
  }

  if (onMarket && loseTime === online[named('levelStrategyShowAfterLose', chapter)])
    offerPanel(level, 'levels/LevelStrategy', level.startGiftNodeLocalZOrder);

  tease(level);

  if (chapter === 1) panelOn(node, 'levels/LevelForceVideo')?.showByLoseTime(loseTime);
}
