import { call, fadeTo, sequence } from '../engine/actions.ts';
import { bound } from '../engine/bind.ts';
import { Component } from '../engine/component.ts';
import { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touches.ts';

/** Seconds in which the older chapters come and go. */
const FADE = 0.5;

/** What the hub does beside leading into the game: it opens the panel of the older chapters, and stirs now and then. */
export class StartSceneStyle extends bound(
  { moreOldLevelOrderBtns: Node, moreOldLevelOrderBtnsCtrlState: Node, latestLevelOrderBtnNodes: [Node] },
  Component,
) {
  /** 1 while the older chapters are open, or on their way there; else -1. */
  oldChaptersState = -1;

  /** They are just coming or going, and heed nobody. */
  get moreOldLevelOrderBtnsCtrlAction() {
    return this.moreOldLevelOrderBtns.running() > 0;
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
