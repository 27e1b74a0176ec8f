import { EventKey } from '../../core/EventKey.ts';
import { asRecord, parsed } from '../../core/forms.ts';
import { attachScript, bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { events } from '../../engine/events.ts';
import type { Reply } from '../../engine/http.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { openScene } from '../../engine/scenes.ts';
import { DeveloperService } from '../../utils/DeveloperService.ts';
import { TopVideoConfig } from '../../utils/TopVideoConfig.ts';
import { VideoRecorderManager } from '../../utils/VideoRecorderManager.ts';
import { TopVideoRank } from './TopVideoRank.ts';

const { Instance } = TopVideoConfig;

/** Where films are ranked, and the way to the chapters whose films can be. */
export class TopVideoLayer extends bound(
  { rank: Node, invitation: Label, Button_game: Node, Button_rank: Node },
  Component,
) {
  private topVideoRank!: TopVideoRank;

  onLoad() {
    this.topVideoRank = attachScript(this.rank, new TopVideoRank());
    if (!VideoRecorderManager.getInstance()) this.inviteToWatch();
  }

  /** Where nothing can be filmed, nobody gets into the ranking. */
  private inviteToWatch() {
    this.invitation.text = '这里录不了屏，\n先看看谁最受欢迎吧';
    this.Button_rank.position = this.Button_game.position;
    this.Button_game.active = false;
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
