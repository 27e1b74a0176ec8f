/*
 * Switches between the ranking menu, its list of films and the scene where chapters are chosen.
 * The list has a script of its own, which gets its data from here.
 */
import { attachScript, bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { openScene } from '../../engine/scenes.ts';
import { TopVideoConfig } from './TopVideoConfig.ts';
import { TopVideoRank } from './TopVideoRank.ts';

/** Where films are ranked, and the way to the chapters whose films can be. */
export class TopVideoLayer extends bound({ rank: Node }, Component) {
  /**
   * Set in `onLoad`, which has to run before the first `onClickRank`.
   */
  private topVideoRank!: TopVideoRank;

  onLoad() {
    this.topVideoRank = attachScript(this.rank, new TopVideoRank());
  }

  onClickRank() {
    // The data are handed over before the list becomes visible.
    this.topVideoRank.setRankData(TopVideoConfig.Instance.getTop50Video_curRank().data);
    this.topVideoRank.setUseLocal(true);
    this.rank.active = true;
  }

  onClickGame() {
    openScene('LevelOrderSelectSceneV2');
  }

  onClickClose() {
    this.node.get(Panel)!.close();
  }
}
