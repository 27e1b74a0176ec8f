import { EventKey } from '../../core/EventKey.ts';
import { asRecord, parsed } from '../../core/forms.ts';
import { attachScript, bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { events } from '../../engine/events.ts';
import type { Reply } from '../../engine/http.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { openScene } from '../../engine/scenes.ts';
import { DeveloperService } from '../../utils/DeveloperService.ts';
import { TopVideoConfig } from '../../utils/TopVideoConfig.ts';
import { TopVideoRank } from './TopVideoRank.ts';

const { Instance } = TopVideoConfig;

/** Where films are ranked, and the way to the chapters whose films can be. */
export class TopVideoLayer extends bound({ rank: Node }, Component) {
  private topVideoRank!: TopVideoRank;

  onLoad() {
    this.topVideoRank = attachScript(this.rank, new TopVideoRank());
  }

  /** Each day's ranking is asked for once. Without an answer, the last one counts. */
  onClickRank() {
    const isOfToday = Instance.getTop50Video_date() === TopVideoConfig.getCurrentDate();
    this.topVideoRank.setRankData(Instance.getTop50Video_curRank().data);
    this.topVideoRank.setUseLocal(isOfToday);
    this.rank.active = true;
    if (!isOfToday) this.ask();
  }

  private ask() {
    const tell = this.whileHere(({ text }: Reply) => {
      const ranking = asRecord(parsed(text)?.d);
      if (ranking) Instance.setTop50VideoRankData(ranking);
      this.topVideoRank.setRankData(Instance.getTop50Video_curRank().data);
      events.emit(EventKey.Top50Video.Data);
    });
    DeveloperService.openAndSendXMLHttpRequest('api/top_videos', tell);
  }

  onClickGame() {
    openScene('LevelOrderSelectSceneV2');
  }

  onClickClose() {
    this.node.get(Panel)!.close();
  }
}
