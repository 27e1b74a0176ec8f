/*
 * Hides the way out for the first BEFORE_CLOSING seconds, then offers a key for a video. The panel
 * closes itself once the key is given; until the reward is earned it stays open.
 */
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { BEFORE_CLOSING } from '../../panels/pieces.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';

/** Offers a key for a video before some levels. */
export class StartGift8 extends bound({ close: Node }, Component) {
  onLoad() {
    this.close.active = false;
    this.after(BEFORE_CLOSING, () => (this.close.active = true));
  }

  onClickBtnOK() {
    const earn = () => {
      giveKeys(1);
      this.onClickBtnClose();
    };
    earnByVideo('StartGift8', earn);
  }

  onClickBtnClose() {
    this.node.get(Panel)!.close();
  }
}
