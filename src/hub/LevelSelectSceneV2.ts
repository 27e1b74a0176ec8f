/*
 * Shows the current chapter as cards, one for each range of levels, and opens a range at once if
 * its first level is unlocked, otherwise for a video. The inherited onStart calls showGroups,
 * which builds the cards; a tap on one goes through setShowParticularSelectLayer to showLevels,
 * where isUnlocked is asked again for each tile. The current chapter is state shared through
 * LevelOrderManager, so whatever has to outlast a video must remember its chapter beforehand.
 */
import { click } from '../core/AudioManager.ts';
import { named, particularNumPerRange } from '../core/chapters.ts';
import { callEgg } from '../core/eggs.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { bound } from '../engine/bind.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { openScene } from '../engine/scenes.ts';
import { AdUtils } from '../utils/AdUtils.ts';
import { Analytics } from '../utils/Analytics.ts';
import { Toast } from '../utils/Toast.ts';
import { allIsOpen, askToEnter, farewell } from './entry.ts';
import { groupCard } from './items.ts';
import { SelectScene } from './SelectScene.ts';

/**
 * Both ends belong to it: the second range is 21 to 40.
 */
interface Range {
  min: number;
  max: number;
}

/**
 * Chosen by the index of the range, so the order counts. These nineteen last for 380 levels.
 */
const titles = [
  '敏而好学 初出茅庐 小试牛刀 渐入佳境 举一反三 触类旁通 融会贯通 胸有成竹 游刃有余 出类拔萃',
  '足智多谋 神机妙算 料事如神 炉火纯青 出神入化 登峰造极 独步天下 大智若愚 返璞归真',
].flatMap(line => line.split(' '));

const rangeTitle = ({ min, max }: Range) => `第 ${min} ~ ${max} 关`;

/** Chapters whose visits are counted by themselves. */
const signs: Record<number, string> = { 6: 'LWT', 7: 'XZG', 8: 'QMS', 9: 'ZJD', 10: 'DYG' };

/**
 * Chapters 6 to 10 send an event with their sign; the rest have none and share the general one.
 */
function reportVisit() {
  const sign = signs[LevelOrderManager.getCurrentStartType()];
  if (sign) Analytics.event({ eventId: 'NoAdBtn_Click', extra: { [`${sign}_GamestartBtn_Click`]: 1 } });
  else Analytics.event({ eventId: 'View_show', extra: { GameSelectLevelUI_show: 1 } });
}

/** The levels of the current chapter, in ranges of twenty. */
export class LevelSelectSceneV2 extends bound({ farewell: Node }, SelectScene) {
  onStart() {
    // Builds the cards, so the egg below is handed a scene that already shows them.
    super.onStart();
    callEgg('LevelSelectSceneV2_RangeItem', 'onTouchMoveRangeItem_41_60', { levelSelectSceneV2: this });
    if (OnlineConfig.Instance.peripheryShowBannerAD) AdUtils.showBanner();
    reportVisit();
    this.showFarewell();
  }

  /**
   * The pill is on view exactly when farewell has something to say for this chapter.
   */
  private showFarewell() {
    const { says } = farewell(LevelOrderManager.getCurrentStartType());
    this.farewell.active = says !== '';
    this.farewell.getBelow(Label)!.text = says;
  }

  onClickFarewell() {
    click();
    const { next } = farewell(LevelOrderManager.getCurrentStartType());
    // Without a next chapter to enter, the way leads to the hub. The scene is looked up only
    // inside the callback, because it depends on the chapter that is current by then.
    if (next) askToEnter(this, next, () => openScene(LevelOrderManager.getCurrentSelectScene()));
    else openScene('StartScene');
  }

  /**
   * Asks for membership, not for the highest level: with [1, 21] the second range is open while
   * level 2 stays locked.
   */
  protected isUnlocked(level: number) {
    return allIsOpen || LevelOrderManager.getLastLevelArrayOf20Range().includes(level);
  }

  protected showGroups() {
    const count = LevelOrderManager.getCurrentGameLevelCount();
    // 50 levels in twenties give ceil(50 / 20) = 3 ranges, the last one cut to 41 ~ 50.
    const ranges = Array.from({ length: Math.ceil(count / particularNumPerRange) }, (_, index): Range => {
      const before = index * particularNumPerRange;
      return { min: before + 1, max: Math.min(count, before + particularNumPerRange) };
    });
    const cards = ranges.map((range, index) => {
      const state = this.isUnlocked(range.min) ? 'open' : 'locked';
      return groupCard(`range_${index + 1}`, titles[index], rangeTitle(range), state, () =>
        this.setShowParticularSelectLayer(range),
      );
    });
    // For level 138 seven ranges begin at or below it, which makes index 6.
    const last = LevelOrderManager.getCurrentGameCurrentLevel();
    this.showCards(
      LevelOrderManager.getCurrentLevelOrderTitle(),
      cards,
      ranges.filter(({ min }) => min <= last).length - 1,
    );
  }

  /** A range is open when its first level is; a locked one opens for a video. */
  setShowParticularSelectLayer(range: Range) {
    if (this.isUnlocked(range.min)) return this.showLevels(range.min, range.max);
    // Counted before it is known whether a video is ready, so taps that get none count too.
    Analytics.event({ eventId: 'AdBtn_Vclick', extra: { GameSelectLevelUI_Unlock_Vclick: 1 } });
    if (!AdUtils.isReadyShowVideoWivePrefab()) return;
    // Remembered now, since the player may have entered another chapter when the video ends.
    const chapter = LevelOrderManager.getCurrentStartType();
    AdUtils.showVideoWivePrefab(earned => {
      if (!earned) return;
      // Stored before the levels are shown, because their tiles read the array.
      GameConfig.Instance[named('addLastLevelOf20Range', chapter)](range.min);
      // With the scene gone there is nowhere to show the levels, so a notice tells of the range
      // instead.
      if (this.node.destroyed) Toast.show(`已解锁${rangeTitle(range)}`);
      else this.showLevels(range.min, range.max);
    });
  }
}
