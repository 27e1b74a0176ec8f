/*
 * Raises the hero's rank in memory when the popup starts, then writes his new rank and name and
 * draws him. The rise is done before ok is tapped, so that button only plays a sound and closes
 * the panel.
 */
import { AudioManager } from '../../core/AudioManager.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { grow } from '../../core/grow.ts';
import { judgeUpgrade } from '../../core/judgeUpgrade.ts';
import { bound } from '../../engine/bind.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { Announcement } from './Announcement.ts';
import { heroManager } from './heroManager.ts';

const { Instance: memory } = GameConfig;

/** The hero rises by a rank as soon as this comes; if he can't, it is gone before anybody has seen it. */
export class upgradeHeroPrefab extends bound(
  { shade: Node, hero: heroManager, rank: Label, subtitle: Label },
  Announcement,
) {
  onDestroyCallback = () => {};

  start() {
    // The new rank must be stored first, as the id below is read back from memory.
    if (!memory.addCurrentHeroID(judgeUpgrade.getLastData().hero)) return this.node.destroy();
    const id = memory.getCurrentHeroID();
    // Ranks count from 1: rank 2 reads nameData[1].
    const { name } = grow.nameData[id - 1];
    this.rank.text = `Lv.${id} ${name}`;
    this.subtitle.text = `恭喜你，成为${name}！`;
    this.hero.init(id);
  }

  onClickOK() {
    const { Instance, AudioName } = AudioManager;
    Instance.playEffectWX(AudioName.clickOut);
    this.node.get(Panel)!.close();
  }

  onDestroy() {
    this.onDestroyCallback();
  }
}
