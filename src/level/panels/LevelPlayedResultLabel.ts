import { fadeIn, fadeOut, jumpBy, moveBy, together } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import type { LevelPlayedResultType } from '../LevelPlayedResultType.ts';
import { TextManager } from '../TextManager.ts';

const RISE = 20;

/** Teases after the first wrong move of a visit, and stays until the level is over. */
export class LevelPlayedResultLabel extends bound({ words: Label }, Component) {
  setLevelResult(_type: LevelPlayedResultType, level: number) {
    const { node, words } = this;
    words.text = TextManager.instance.overText(level) ?? '';
    node.active = words.text !== '';
    node.opacity = 0;
    node.y -= RISE;
    node.run(together(fadeIn(0.15), moveBy(0.15, 0, RISE)));
  }

  /** Reminds those who go on as before. */
  hop() {
    const { node } = this;
    if (!node.running()) node.run(jumpBy(0.3, 0, 0, 14));
  }

  leave() {
    this.node.run(fadeOut(0.15));
  }
}
