/*
 * Fills the result screen from a single call of `setLevelResult` and then answers its buttons.
 * That call stores the kind of result and the level first, since the later steps and the button
 * handlers read them. The film button follows on its own: once `container` becomes active, the
 * recorder is asked repeatedly until it has stopped. The way on has three stages, an open video
 * offer, a ticked toggle and the plain next level, tried in that order.
 */
import { click } from '../../core/AudioManager.ts';
import { callEgg } from '../../core/eggs.ts';
import { judgeUpgrade } from '../../core/judgeUpgrade.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { levelAt } from '../../core/levelAt.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { ProductConfig } from '../../core/ProductConfig.ts';
import { bound } from '../../engine/bind.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { openScene, sceneName } from '../../engine/scenes.ts';
import { Sprite } from '../../engine/sprite.ts';
import { Toggle } from '../../engine/toggle.ts';
import { beckoning } from '../../panels/pieces.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { Analytics } from '../../utils/Analytics.ts';
import { earnByVideo, giveKeys, rewardFilm } from '../../utils/rewards.ts';
import { ShareUtil } from '../../utils/ShareUtil.ts';
import { Toast } from '../../utils/Toast.ts';
import { VideoRecorderManager } from '../../utils/VideoRecorderManager.ts';
import { LevelPlayedResultType } from '../LevelPlayedResultType.ts';
import { leaveLevel } from '../leave.ts';
import { ResRequirer } from '../ResRequirer.ts';
import { TextManager } from '../TextManager.ts';
import { LevelPlayedResultStyle } from './LevelPlayedResultStyle.ts';
import { forKey, forVirtualKeyOr, offerTips } from './tips.ts';
import { VideoOffer } from './VideoOffer.ts';

const { Instance: online } = OnlineConfig;

/** Seconds that the recorder may take to hand over the film. */
const HANDING_OVER = 2;

/** So often the finger points home; then it waits until everything that is new there has been seen to. */
const REMINDERS = 2;
/**
 * Kept outside the class, because each result is a new visit and the count has to outlast it.
 */
let reminders = 0;

/** Ends a visit: how it went, and the ways on. */
export class LevelPlayedResult extends bound(
  {
    container: Node,
    tipsLabel: Label,
    shareVideo: Node,
    adVideo: Node,
    traitFunctionV2Replay: Node,
    traitFunctionV2Next: Node,
    goStartSceneUpgrade: Node,
    moreGameNode: Node,
    title: Sprite,
    text: Label,
    toggleAd: Toggle,
  },
  ResRequirer,
) {
  resultType = LevelPlayedResultType.Playing;
  levelIndex = 0;

  private get isWin() {
    return this.resultType === LevelPlayedResultType.Win;
  }

  /** `what` is told apart by the kind of result. */
  private report(eventId: string, what: string) {
    Analytics.event({ eventId, extra: { [`${this.isWin ? 'WinUI' : 'FailureUI'}_${what}`]: 1 } });
  }

  /** Called once, before it is shown. */
  setLevelResult(type: LevelPlayedResultType, level: number) {
    // Must come before the report, which picks its prefix by the kind of result.
    this.resultType = type;
    this.levelIndex = level;
    this.report('View_show', 'show');
    this.setLevelType();
    this.text.text = TextManager.instance[this.isWin ? 'winText' : 'overText'](level) ?? '';
    this.tellOfGrowth();
    this.moreGameNode.active = this.isWin && level >= online.levelWinShowMoreGame;
    // Listens before the container is shown, or the change that starts the search would be missed.
    this.container.on('activeChanged', this.watchFilm);
    this.callEggs();
    this.offerToggle();
  }

  private setLevelType() {
    const { isWin, resUtils, title } = this;
    this.traitFunctionV2Next.active = isWin;
    this.adVideo.active = !isWin;
    this.setNetWorkSpriteImage(resUtils[isWin ? 'levelWinImage' : 'levelLoseImage'].title, title);
    // Returns here after a loss, so the video offer on the hidden next button never begins.
    if (!isWin) return LevelPlayedResultStyle.changeNodeTransformOnLose(this);
    LevelPlayedResultStyle.changeNodeTransformOnWin(this);
    this.videoOffer.begin();
  }

  private get videoOffer() {
    return this.traitFunctionV2Next.get(VideoOffer)!;
  }

  /** What is to be had in the hub, now or a few levels later. */
  private tellOfGrowth() {
    const { goStartSceneUpgrade: hint } = this;
    const inFirst = LevelOrderManager.getCurrentStartType() === 1;
    this.tipsLabel.text = inFirst ? judgeUpgrade.getTipsLabel().tipsString : '';
    hint.active = judgeUpgrade.canUpGradeAnyOne();
    // Counts results in a row with something to upgrade. Three of them give 1, 2 and 3, so the
    // hand shows twice and is then hidden while the hint itself stays. One result with nothing to
    // upgrade sets the count back to 0.
    reminders = hint.active ? reminders + 1 : 0;
    const hand = hint.find('start_hand')!;
    hand.active = reminders <= REMINDERS;
    hand.run(beckoning());
  }

  /** The recorder hands over the film at about the time when the result appears; then it can be shared. */
  private watchFilm = () => {
    const look = () => {
      // Still recording: leave the button hidden and look again at the next turn.
      if (VideoRecorderManager.isOnRunning()) return;
      // The film is judged once; without this the remaining turns would bring back a button that
      // was hidden after a failed share.
      this.cancel(look);
      this.shareVideo.active = VideoRecorderManager.canShareLastVideo();
      LevelPlayedResultStyle.setShareVideoRewardNodeActive(this, !VideoRecorderManager.isLastVideoShared());
    };
    LevelPlayedResultStyle.hideShareVideo(this);
    // Looks at once and then each tenth of a second, 2 / 0.1 = 20 times. If the recorder is still
    // running after that, the button stays hidden for this result.
    if (this.container.active) this.every(0.1, look, { first: 0, times: HANDING_OVER / 0.1 });
  };

  private callEggs() {
    const context = { levelPlayedResult: this };
    callEgg('LevelPlayedResult_FrictionTitle', 'onTouchMove', context);
    // The first egg belongs to wins and losses; those below need a win.
    if (!this.isWin) return;
    callEgg('LevelPlayedResult_TwoFingersMoveTraitFunctionV2Next', 'onTouchMove', context);
    callEgg('LevelPlayedResult_ClickTitleContinuously', 'onClick', { title: this.title.node, ...context });
  }

  /** In some levels the player may tick that a key for a video comes before the next one. */
  private offerToggle() {
    const { toggleAd, isWin, levelIndex } = this;
    const listed = online.levelWinUseAddTipsCardAD.includes(levelIndex);
    // Starts out ticked wherever it is offered. Where it isn't, it is off as well as hidden, so
    // the next button can go by `on` alone.
    toggleAd.on = isWin && listed && LevelOrderManager.getCurrentStartType() === 1 && !ProductConfig.HideToggleAd;
    toggleAd.node.active = toggleAd.on;
  }

  onClickButtonTraitFunctionV2Replay() {
    this.report('NoAdBtn_Click', 'AgainBtn_Click');
    // Without a file for this level in the current order, the open scene is loaded again.
    openScene(LevelOrderManager.getCurrentLevelOrder().getLevelClassFileByLevel(this.levelIndex) ?? sceneName());
  }

  onClickButtonTraitFunctionV2Next() {
    this.report('NoAdBtn_Click', 'NextBtn_Click');
    const goOn = () => {
      const next = levelAt(this.levelIndex + 1);
      // After the last level there is no next one, so the player leaves instead.
      if (next) openScene(next);
      else leaveLevel();
    };
    // Comes before the toggle: while the offer is open, the press claims it and doesn't go on.
    if (this.videoOffer.isOpen) return this.videoOffer.claim();
    if (!this.toggleAd.on) return goOn();
    // The keys are given before the scene changes, and both wait for the video to be earned.
    earnByVideo('LevelPlayedResultWin', () => {
      giveKeys();
      goOn();
    });
  }

  onClickButtonStartScene() {
    click();
    openScene('StartScene', fault => {
      // A failed change of scene is logged and ends here, with neither report nor advertisement.
      if (fault) return console.error('[scene]', fault);
      this.report('NoAdBtn_Click', 'ReturnMainBtn_Click');
      AdUtils.showInterstitialLevelPlayedResultWin();
    });
  }

  onClickButtonSelectLevel() {
    click();
    leaveLevel();
  }

  onClickButtonShareVideo() {
    click();
    ShareUtil.shareLastVideo({
      success: film => {
        // A film that was rewarded before earns nothing, but the mark of the key goes in both
        // cases.
        if (!rewardFilm(film)) Toast.show('该录屏已分享过，\n换个关卡分享来获得奖励');
        LevelPlayedResultStyle.setShareVideoRewardNodeActive(this, false);
      },
      // Without a reason the film itself is no good.
      fail: this.whileHere(reason => {
        // With a reason the film may still be good, so the button stays for another try.
        if (reason) return;
        LevelPlayedResultStyle.hideShareVideo(this);
        Toast.show('分享失败\n请重新录制视频');
      }),
    });
  }

  onClickButtonAdVideo() {
    click();
    offerTips(forVirtualKeyOr(forKey('LevelPlayedResultLoseTip')));
  }

  onClickButtonShareArticle() {
    click();
    ShareUtil.share(undefined, this.levelIndex);
  }
}
