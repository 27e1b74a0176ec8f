import { EventKey } from '../../core/EventKey.ts';
import { callEgg } from '../../core/eggs.ts';
import { isThere } from '../../core/recruits.ts';
import { attachScript, bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { events } from '../../engine/events.ts';
import { Node } from '../../engine/node.ts';
import { ScrollView } from '../../engine/scrollView.ts';
import { type RankedVideo, TopVideoConfig } from '../../utils/TopVideoConfig.ts';
import { WifeID } from '../grow/wive.ts';
import { TopVideoItem } from './TopVideoItem.ts';

const { Instance } = TopVideoConfig;

/** The list of the ranking. It grows by one film a frame, however long it is. */
export class TopVideoRank extends bound(
  { scrollview: ScrollView, itemPrefab: Node, tipsLabel: Node, requestLabel: Node, awardNode: Node },
  Component,
) {
  private rankData: RankedVideo[] = [];
  private useLocal = false;
  private stopWaiting = () => {};

  /** The films that are shown the next time. */
  setRankData(rankData: RankedVideo[]) {
    this.rankData = rankData;
  }
  /** Whether they are at hand already, or are still to be announced. */
  setUseLocal(useLocal: boolean) {
    this.useLocal = useLocal;
  }

  onEnable() {
    this.awardNode.active = false;
    this.scrollview.content.clear();
    if (this.useLocal) return this.show();
    this.requestLabel.active = true;
    this.stopWaiting = events.on(EventKey.Top50Video.Data, this.show);
  }

  onDisable() {
    this.stopWaiting();
    this.cancel();
    this.rankData = [];
    this.tipsLabel.active = false;
    this.requestLabel.active = false;
  }

  private show = () => {
    const films = this.rankData;
    this.requestLabel.active = false;
    this.tipsLabel.active = !films.length;
    this.scrollview.content.clear();
    this.cancel();
    if (films.length) this.every(0, () => this.add(films), { times: films.length });
    this.handleLastAward();
  };

  private add(films: RankedVideo[]) {
    const { content } = this.scrollview;
    const place = content.children.length;
    const node = this.itemPrefab.copy();
    attachScript(node, new TopVideoItem()).setData(films[place], place + 1);
    node.active = true;
    content.add(node);
  }

  /**
   * Due once, to whoever had a film among last week's; a film that was shared today is there next week. Whoever has lost
   * her can earn her again.
   */
  private handleLastAward() {
    this.awardNode.active =
      !isThere(WifeID.TopVideoRank) && Instance.getTop50Video_lastRank().data.some(Instance.isOwn);
  }

  onClickAward() {
    callEgg('TopVideoRank_Award', 'onClickAward', {
      onAwardCallback: () => {
        this.awardNode.active = false;
        Instance.setTop50VideoAward(true);
      },
    });
  }

  getCurrentDate(now = new Date()) {
    return [now.getFullYear(), now.getMonth() + 1, now.getDate()].join('-');
  }

  onClickClose() {
    this.cancel();
    this.after(0, () => {
      this.node.active = false;
    });
  }
}
