import { type Chapter, named } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { grow } from '../../core/grow.ts';
import { ProductConfig } from '../../core/ProductConfig.ts';
import { isThere } from '../../core/recruits.ts';
import { storedNumber } from '../../core/storedValue.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { Panel } from '../../engine/panel.ts';
import { openScene, sceneName, stage } from '../../engine/scenes.ts';
import { earnByVideo } from '../../utils/rewards.ts';
import { Toast } from '../../utils/Toast.ts';
import { receive } from '../grow/companions.ts';
import { NotAllowCompensateAndShowInWifeSystemList } from '../grow/wifeData.ts';

const { Instance: memory } = GameConfig;

/** Videos that each reward takes. */
const VIDEOS = 5;

/** Those who may come back. */
const companions = grow.wife
  .map(({ id }) => id)
  .filter(id => id >= 7 && id <= 39 && !NotAllowCompensateAndShowInWifeSystemList.includes(id));

/** Gives what is missing; tells whether there was anything. */
function giveCompanions() {
  const lost = companions.filter(id => !isThere(id));
  for (const id of lost.filter(id => id <= 12)) memory.setWifeInfo(memory.getWifeInfo().count + 1, id);
  receive(...lost.filter(id => id > 12));
  return lost.length > 0;
}

const chapters: Chapter[] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

function giveLevels() {
  const goals = chapters.map(chapter => ({
    chapter,
    level: chapter === 1 ? 100 : ProductConfig[named('LevelCount', chapter)],
  }));
  const lost = goals.filter(({ chapter, level }) => memory[named('getLastLevel', chapter)]() < level);
  for (const { chapter, level } of lost) memory[named('openUpTo', chapter)](level);
  return lost.length > 0;
}

const rewards = {
  companions: {
    place: 'WivePrefab',
    watched: storedNumber('UnlockWifeVideoFrequency'),
    give: giveCompanions,
    given: '已为您解锁历史皮肤',
    known: '您已解锁了全部历史皮肤',
    left: '中途退出视频\n无法解锁皮肤',
  },
  levels: {
    place: 'NewLevelOrderLocker',
    watched: storedNumber('UnlockLevelsVideoFrequency'),
    give: giveLevels,
    given: '已为您解锁游戏关卡',
    known: '您已解锁了游戏关卡',
    left: '中途退出视频\n无法解锁游戏关卡',
  },
} as const;
type Reward = (typeof rewards)[keyof typeof rewards];

/** Whoever has lost what was stored may win companions and levels back, each for some videos. */
export class StartCompensateStorageClearError extends bound(
  { unlockWifeVideoFrequencyLabel: Label, unlockLevelsVideoFrequencyLabel: Label },
  Component,
) {
  /** Something has come back since it was opened. */
  private hasGiven = false;
  private readonly hub = stage();

  onLoad() {
    this.tellFrequencies();
  }

  private tellFrequencies() {
    this.unlockWifeVideoFrequencyLabel.text = `${rewards.companions.watched.get()}/${VIDEOS}`;
    this.unlockLevelsVideoFrequencyLabel.text = `${rewards.levels.watched.get()}/${VIDEOS}`;
  }

  onUnlockWifeClickEventHandle() {
    this.earn(rewards.companions);
  }

  onUnlockLevelsClickEventHandle() {
    this.earn(rewards.levels);
  }

  /** The reward is there before the video counts: whatever breaks off in between, the next one gives it. */
  private earn(reward: Reward) {
    const count = () => {
      const videos = reward.watched.get() + 1;
      if (videos >= VIDEOS) {
        const gives = reward.give();
        this.hasGiven ||= gives;
        Toast.show(gives ? reward.given : reward.known, 2.3);
      }
      reward.watched.set(videos);
      this.tellFrequencies();
      if (this.node.destroyed) this.renewHub();
    };
    earnByVideo(reward.place, count, reward.left);
  }

  onCloseClickEventHandle() {
    this.node.get(Panel)!.close();
    this.renewHub();
  }

  /** Chapters have lost their locks, and the hero may rise: the hub begins anew. */
  private renewHub() {
    if (this.hasGiven && !this.hub.destroyed) openScene(sceneName());
  }
}
