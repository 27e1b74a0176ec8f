import { AudioManager } from '../../core/AudioManager.ts';
import { bound } from '../../engine/bind.ts';
import { Label } from '../../engine/label.ts';
import { Panel } from '../../engine/panel.ts';
import { openScene } from '../../engine/scenes.ts';
import { Announcement } from './Announcement.ts';

/** After a level: there is something new at home. The player goes there, or plays on. */
export class GrowTips extends bound({ text: Label }, Announcement) {
  onCloseCallback = () => {};

  onClickHome() {
    this.click();
    openScene('StartScene');
  }

  onClickClose() {
    this.click();
    this.node.get(Panel)!.close();
  }

  private click() {
    const { Instance, AudioName } = AudioManager;
    Instance.playEffectWX(AudioName.clickOut);
  }

  onDestroy() {
    this.onCloseCallback();
  }
}
