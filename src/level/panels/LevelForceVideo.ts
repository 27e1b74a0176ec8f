import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { moveBy, place, repeat, sequence, turnBy, turnTo, wait } from '../../engine/actions.ts';
import { Component } from '../../engine/component.ts';
import { events } from '../../engine/events.ts';
import { AREA } from '../../engine/scenes.ts';
import { OlbricAd } from '../../host/OlbricAd.ts';
import { OFFERS } from '../../panels/room.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { Analytics } from '../../utils/Analytics.ts';
import { forVideo, offerTips } from './tips.ts';

/** How far from the side of the play area. */
const MARGIN = 20;

const shake = sequence(turnBy(0.05, 10), turnBy(0.05, -20), turnBy(0.05, 10));

/** For those who never give up: a button that offers the next tip for a video. */
export class LevelForceVideo extends Component {
  levelIndex = 0;
  /** Beside the other offers, where it covers neither the prompt nor the puzzle. */
  positionY = OFFERS;

  private isDue = false;

  onLoad() {
    this.untilGone(events.on(AdUtils.EventLoadedVideoAD, this.lookForVideo));
    this.node.active = false;
  }

  setLevelIndex(level: number) {
    this.levelIndex = level;
  }

  /** Shows it after enough wrong moves, as soon as there is a video. */
  showByLoseTime(loseTime: number) {
    this.isDue = loseTime >= OnlineConfig.Instance.levelForceVideo.loseFrequency;
    this.lookForVideo();
  }

  /** Without a word: the player has not asked for one yet. */
  private lookForVideo = () => {
    if (this.isDue && !this.node.active && OlbricAd.getInstance().getVideoFlag()) this.show();
  };

  private show() {
    const { node, positionY } = this;
    const { moveInterval } = OnlineConfig.Instance.levelForceVideo;
    const inside = (node.width - AREA.width) / 2 + MARGIN;
    const outside = -(node.width + AREA.width) / 2 - MARGIN;
    node.active = true;
    node.run(
      repeat(
        moveInterval > 0
          ? sequence(place(outside, positionY), moveBy(8, AREA.width + 3 * node.width, 0), wait(moveInterval))
          : sequence(place(inside, positionY), turnTo(0.05, 0), repeat(shake, 3), wait(5)),
      ),
    );
  }

  onClickPlayVideoAD() {
    Analytics.event({ eventId: 'AdBtn_Vclick', extra: { Anwser_Vclick: 1 } });
    offerTips(forVideo('LevelForceVideo'));
  }
}
