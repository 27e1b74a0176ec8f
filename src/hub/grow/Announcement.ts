import { AudioManager } from '../../core/AudioManager.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';

/** Good news: from its coming on nothing else can be touched, and after so many seconds it is to be seen. */
export class Announcement extends bound({ container: Node }, Component) {
  showDelay(seconds: number) {
    const { Instance, AudioName } = AudioManager;
    this.after(seconds, () => {
      this.container.active = true;
      this.after(0.1, () => Instance.playEffectWX(AudioName.upgrade));
    });
  }
}
