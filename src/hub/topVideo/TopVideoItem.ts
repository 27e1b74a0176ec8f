import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { Toast } from '../../utils/Toast.ts';
import { type RankedVideo, TopVideoConfig } from '../../utils/TopVideoConfig.ts';

/** One film of the ranking: its place, its title, and how many liked it. */
export class TopVideoItem extends bound({ Label_index: Label, Label_title: Label, Label_zan: Label }, Component) {
  setData(film: RankedVideo, place: number) {
    this.Label_index.text = String(place);
    this.Label_title.text = film.title;
    this.Label_zan.text = `${TopVideoConfig.Instance.isOwn(film) ? '我的 · ' : ''}${film.zan} 赞`;
  }

  /** The game only ranks the films; the app around it shows them. */
  onClickFilm() {
    Toast.show('这样的视频，去抖音里看');
  }
}
