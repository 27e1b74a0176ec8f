import { EventKey } from '../core/EventKey.ts';
import { call, easeInOut, fadeTo, moveTo, place, repeat, scaleTo, sequence } from '../engine/actions.ts';
import { bound } from '../engine/bind.ts';
import { Component } from '../engine/component.ts';
import { events } from '../engine/events.ts';
import { Node } from '../engine/node.ts';
import { Pastime } from '../engine/pastimes.ts';
import { ScrollView } from '../engine/scrollView.ts';
import type { TouchEvent } from '../engine/touches.ts';
import { Toast } from '../utils/Toast.ts';
import { Padlock } from './Padlock.ts';

/** Seconds in which the older chapters come and go. */
const FADE = 0.5;

/** What the hub does beside leading into the game: it opens the panel of the older chapters. */
export class StartSceneStyle extends bound(
  {
    moreOldLevelOrderBtns: Node,
    moreOldLevelOrderBtnsCtrlState: Node,
    subButtonsScrollView: ScrollView,
    latestLevelOrderBtnNodes: [Node],
    latestLevelOrderBtnLightNodes: [Node],
  },
  Component,
) {
  /** 1 while the older chapters are open, or on their way there; else -1. */
  oldChaptersState = -1;

  /** They are just coming or going, and heed nobody. */
  get moreOldLevelOrderBtnsCtrlAction() {
    return this.moreOldLevelOrderBtns.running() > 0;
  }

  onLoad() {
    this.untilGone(events.on(EventKey.MoreGames, this.showMoreGames));
  }

  /** The older chapters cover the way on, so they only come when one of them can be played. */
  private showMoreGames = () => {
    const locks = this.subButtonsScrollView.content.getAllBelow(Padlock);
    if (locks.some(({ isOpen }) => isOpen)) this.setMoreOldLevelOrderState(1);
    else Toast.show('带锁的玩法，看视频就能抢先玩', 3);
  };

  /** Draws the eye to where the game goes on. */
  start() {
    const breathe = () => repeat(sequence(scaleTo(0.4, 0.96, 0.96, easeInOut), scaleTo(0.4, 1, 1, easeInOut)), 2);
    for (const button of this.latestLevelOrderBtnNodes) button.attach(new Pastime(breathe));
    for (const light of this.latestLevelOrderBtnLightNodes) {
      const way = (light.parent!.width + light.width) / 2;
      light.attach(new Pastime(() => sequence(place(-way, 0), moveTo(1.6, way, 0))));
    }
  }

  onMoreOldLevelOrderBtnClickEventHandle(_event: TouchEvent, customData: string) {
    this.setMoreOldLevelOrderState(Number(customData || -this.oldChaptersState));
  }

  /** Its control tells "oldChapters.start" and "oldChapters.done". */
  setMoreOldLevelOrderState(state: number) {
    const { moreOldLevelOrderBtns: panel, moreOldLevelOrderBtnsCtrlState: control } = this;
    if (this.moreOldLevelOrderBtnsCtrlAction || state === this.oldChaptersState) return;
    this.oldChaptersState = control.scaleY = state;
    control.emit('oldChapters.start');
    panel.active = true;
    const done = call(() => {
      panel.active = state > 0;
      control.emit('oldChapters.done');
    });
    panel.run(sequence(fadeTo(FADE, state > 0 ? 255 : 0), done));
  }
}
