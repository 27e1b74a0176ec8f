import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { type RankedVideo, TopVideoConfig } from '../../utils/TopVideoConfig.ts';

/** One film of the ranking: its place, and how many liked it. */
export class TopVideoItem extends bound({ Label_index: Label, Label_zan: Label }, Component) {
  setData(film: RankedVideo, place: number) {
    this.Label_index.text = String(place);
    this.Label_zan.text = `${TopVideoConfig.Instance.isOwn(film) ? '我的 · ' : ''}${film.zan ?? 0} 赞`;
  }
}
