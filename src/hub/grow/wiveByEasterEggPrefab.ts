/*
 * Introduces a special companion and hands her over, for a video or for free. show() decides which
 * it is and keeps the answer in the icon alone: both click handlers read whether it is active.
 * Every path to the companion ends in grant().
 */
import { AudioManager } from '../../core/AudioManager.ts';
import { grow } from '../../core/grow.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { earnByVideo } from '../../utils/rewards.ts';
import { Toast } from '../../utils/Toast.ts';
import { homeOf, receive } from './companions.ts';
import { wifeManager } from './wifeManager.ts';
import { WifeID } from './wive.ts';

const { Instance, AudioName } = AudioManager;
const { Instance: online } = OnlineConfig;

/** These two have been earned when they come. */
const free: number[] = [WifeID.FollowAweme, WifeID.StartSceneVideoButton];

/** A special companion introduces herself. */
export class wiveByEasterEggPrefab extends bound(
  { wifeNode: wifeManager, exclusive: Label, home: Label, icon: Node },
  Component,
) {
  /**
   * 0 until show() runs; loadPrefab compares it to keep the same companion from standing there
   * twice.
   */
  wifeID = 0;
  onReceived?: (popup: wiveByEasterEggPrefab) => void;
  onClose?: (popup: wiveByEasterEggPrefab) => void;

  /** Also while it is open: then somebody else stands there. */
  show(wifeID: number) {
    this.wifeID = wifeID;
    this.node.active = true;
    this.wifeNode.init(wifeID, true, true, false, true);
    // With the switch on, 15 costs a video, while 26 and 28 don't; with it off, nobody does.
    this.icon.active = online.easterEggWifeWiveByVideoAD && !free.includes(wifeID);
    this.exclusive.text = grow.wife[wifeID - 1]?.name ?? this.exclusive.text;
    this.home.text = `会住进${homeOf(wifeID)}`;
    Instance.playEffectWX(AudioName.upgrade);
  }

  onReceiveClickEventHandle() {
    Instance.playEffectWX(AudioName.clickOut);
    if (this.icon.active) earnByVideo('WivePrefab', this.grant, '中途退出视频\n无法领取');
    else this.grant();
  }

  onCloseClickEventHandle() {
    Instance.playEffectWX(AudioName.clickOut);
    // Whoever costs nothing is received even on closing, and onReceived then comes before onClose.
    if (!this.icon.active) this.grant();
    this.onClose?.(this);
    this.node.get(Panel)!.close();
  }

  /**
   * An arrow function, because earnByVideo gets it as a bare callback and it still needs this
   * popup. It may run after the node is destroyed: she is received all the same, and a toast tells
   * the player.
   */
  private grant = () => {
    receive(this.wifeID);
    // A video may come when she has been sent away already.
    if (this.node.destroyed) Toast.show(`${this.exclusive.text}还是来了`);
    this.onReceived?.(this);
    this.node.get(Panel)!.close();
  };
}
