import { AudioManager } from '../../core/AudioManager.ts';
import { call, sequence, wait } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { Pastime } from '../../engine/pastimes.ts';
import type { Sheet } from '../../engine/pictures.ts';
import { entryOf, Sprite } from '../../engine/sprite.ts';
import { addressOf } from '../../engine/textures.ts';
import { beckoning } from '../../panels/pieces.ts';

/** Seconds for which a picture of the breaking stone is seen. */
const CRACK = 0.12;

/** Where a new player meets the hero for the first time: he sits in a stone that wants to be broken. */
export class StartAnimation extends bound({ glory: Node, stone: Sprite, hand: Node, congratulation: Node }, Component) {
  pictures: Sheet = {};
  /** Called when the hero is free. */
  onBroken = () => {};

  start() {
    const { stone, hand } = this;
    hand.attach(new Pastime(() => beckoning(0.5, 6), true));
    stone.node.once('touchstart', () => this.break());
  }

  private break() {
    const { stone, hand, congratulation, pictures } = this;
    const { Instance, AudioName } = AudioManager;
    hand.destroy();
    Instance.playEffectWX(AudioName.stone);
    Instance.playEffectWX(AudioName.win);
    const crack = (count: number) =>
      sequence(
        call(() => (stone.picture = addressOf(entryOf(pictures, `stone.${count}`, 'stone')))),
        wait(CRACK),
      );
    const free = call(() => {
      stone.node.active = false;
      congratulation.active = true;
      this.onBroken();
    });
    this.node.run(sequence(crack(1), crack(2), crack(3), free));
  }
}
