import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { repeat, scaleTo, sequence } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { ProgressBar } from '../../engine/progressBar.ts';
import { isByteDance } from '../../host/host.ts';
import { BEFORE_CLOSING } from '../../panels/pieces.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';

/** What a tap adds to the bar, what it loses each second, and where it is full. */
const TAP = 0.15;
const LOSS = 0.12;
const FULL = 0.88;

/** A chest that only opens to quick fingers; for a video it gives what is in it. */
export class StartGift3 extends bound(
  { showerLayer: Node, receiverLayer: Node, progressBar: ProgressBar, hand: Node, okNode: Node, leave: Node },
  Component,
) {
  private isOpen = false;

  /** Where the way to the video lies low, a hasty finger finds the way out. */
  set easyClickAd(easy: boolean) {
    this.okNode.y = easy ? -130 : -168;
  }

  onEnable() {
    AdUtils.hideBanner();
    this.hand.run(repeat(sequence(scaleTo(0.2, 1), scaleTo(0.2, 1.1)), 12));
  }

  onDisable() {
    this.showBanner();
  }

  private showBanner() {
    if (!isByteDance()) AdUtils.showBanner();
  }

  update(seconds: number) {
    if (!this.isOpen) this.progressBar.progress = Math.max(0, this.progressBar.progress - LOSS * seconds);
  }

  onClickOpen() {
    const progress = this.progressBar.progress + TAP;
    this.progressBar.progress = progress;
    if (progress >= FULL && !this.isOpen) this.showReceiverLayer();
  }

  private showReceiverLayer() {
    this.isOpen = true;
    this.showerLayer.active = false;
    this.receiverLayer.active = true;
    this.showBanner();
    this.after(BEFORE_CLOSING, () => (this.leave.active = true));
  }

  onClickReceiver() {
    const { rewardTipsCard, notPlayed } = OnlineConfig.Instance.startGift3VideoAD;
    const earn = () => {
      giveKeys(rewardTipsCard);
      this.onClickClose();
    };
    earnByVideo('StartGift3', earn, notPlayed);
  }

  onClickClose() {
    this.node.get(Panel)!.close();
  }
}
