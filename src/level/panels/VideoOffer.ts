/*
 * Turns the button that leads on into a short offer of a key for a video, and may raise the banner
 * before that. begin starts it, countDown rewrites the button's label each second, and isOpen
 * tells whether a tap should now go to claim. When and how often offers return is kept in
 * GameConfig's adjustWinLayer, which outlives this component.
 */
import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { call, sequence, wait } from '../../engine/actions.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { OlbricAd } from '../../host/OlbricAd.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { Modal } from '../../utils/Modal.ts';
import { giveKeys, oneKey } from '../../utils/rewards.ts';

const { Instance: online, Status } = OnlineConfig;
/**
 * The object itself, not a copy: levelIndex is the first level where an offer may come again,
 * rangeIndex the step in the list of gaps.
 */
const { adjustWinLayer: comeback } = GameConfig.Instance;

/** For the banner, while it stands higher than usual. */
const RAISED = 515;
const LONGEST = 5;

/**
 * Where the network switches it on, the button that leads on offers a key for a video now and then; a few seconds
 * later it is itself again.
 */
export class VideoOffer extends Component {
  private open = false;

  get isOpen() {
    // The conditions are asked anew each time, so an offer ends early if, say, no video is at hand
    // any more.
    return this.open && this.isDue();
  }

  private isDue() {
    const { delayShowSmallLevel, timeToDisplayedVideoBtn } = online.levelPlayedResultWinVideoAD.adjustNextBtnState;
    return (
      LevelOrderManager.getCurrentStartType() === 1 &&
      online.status === Status.OnMarket &&
      online.levelVideoADStatus.PlayedResultWin &&
      OlbricAd.getInstance().getVideoFlag() &&
      timeToDisplayedVideoBtn > 0 &&
      LevelOrderManager.getCurrentGameCurrentLevel() >= Math.max(comeback.levelIndex, delayShowSmallLevel)
    );
  }

  begin() {
    if (online.status !== Status.OnMarket) return;
    const { nextSubject: banner } = online.levelAdjustBannerAD;
    const level = LevelOrderManager.getCurrentGameCurrentLevel();
    // With no banner step due, the offer starts right away.
    if (!banner.status || level < banner.delayShowSmallLevel) return this.countDown();
    const [least, more] = banner.nextLevelRange;
    // At level 20 with a range of [5, 3], the next banner step comes from level 25, 26 or 27.
    banner.delayShowSmallLevel = level + Math.floor(Math.random() * more + least);
    if (banner.timeToDisplayedBtn <= 0) return;
    AdUtils.hideBanner();
    this.node.run(
      sequence(
        wait(banner.timeIntervalToShowBanner),
        call(() => AdUtils.upBannerPosition(RAISED)),
        wait(banner.timeToDisplayedBtn),
        call(() => AdUtils.downBannerPosition()),
        call(() => this.countDown()),
      ),
    );
  }

  private countDown() {
    if (!this.isDue()) return;
    const { btnText, timeToDisplayedVideoBtn } = online.levelPlayedResultWinVideoAD.adjustNextBtnState;
    const label = this.node.getBelow(Label)!;
    // Kept before the first change, to be put back when the countdown ends.
    const usual = label.text;
    // Parts of a second are rounded up and the whole is capped: 2.4 becomes 3, and 8 becomes 5.
    let left = Math.min(LONGEST, Math.ceil(timeToDisplayedVideoBtn));
    const tell = () => {
      this.open = left > 0;
      label.text = this.open ? `${btnText}(${left--})` : usual;
    };
    comeback.levelIndex = LevelOrderManager.getCurrentGameCurrentLevel();
    tell();
    // The call above has already lowered left. From 3 it shows 3 at once and leaves 2, so three
    // more calls show 2, then 1, then the usual text.
    this.every(1, tell, { times: left + 1 });
  }

  /**
   * An arrow function, so that it keeps its this when handed to the dialog, where a player who
   * missed the reward can try again.
   */
  claim = () => {
    if (!AdUtils.isReadyShowVideoLevelPlayedResultWin()) return;
    AdUtils.showVideoLevelPlayedResultWin(earned => {
      if (earned) return giveKeys(1, `已成功领取${oneKey}`, 2.3);
      const { notPlayed } = online.levelPlayedResultWinVideoAD.adjustNextBtnState;
      Modal.showPrimordial(
        false,
        notPlayed,
        { show: true, title: '领取', click: this.claim },
        { show: true, title: '放弃' },
      );
    });
  };

  /** The next offer comes some levels later. */
  onDestroy() {
    if (this.isDue()) {
      const { nextLevel } = online.levelPlayedResultWinVideoAD.adjustNextBtnState;
      // With gaps of [3, 5], the first offer is followed by a gap of 3 and each later one by 5, as
      // the last entry repeats. An empty list gives 6.
      const gap = nextLevel[comeback.rangeIndex] ?? nextLevel.slice(-1)[0] ?? 6;
      if (comeback.rangeIndex < nextLevel.length) comeback.rangeIndex++;
      comeback.levelIndex = GameConfig.Instance.getCurrentLevel() + gap;
    }
    // The raising sequence may be cut short along with its node, so the banner is lowered here
    // too.
    AdUtils.downBannerPosition();
  }
}
