/*
 * Shows where the player is in the chapter and leads out of a level or further into it: leaving,
 * replaying, skipping, tips, keys and sharing. setLevelIndex has to run before the tips bubble or
 * a share, since both read the level number it stores. Rewards come back through callbacks after a
 * video or a share, when the level may already be decided or gone, so skipping and sharing look at
 * what is left before they act. Tips go through offerTips, which is handed the price to ask.
 */
import { ResUtils } from '../../catalogue/ResUtils.ts';
import { click } from '../../core/AudioManager.ts';
import { named } from '../../core/chapters.ts';
import { ImageManager } from '../../core/ImageManager.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { type Action, hide, repeat, scaleTo, sequence, show, wait } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Button } from '../../engine/button.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { AREA, openScene, sceneName } from '../../engine/scenes.ts';
import { host } from '../../host/host.ts';
import { Analytics } from '../../utils/Analytics.ts';
import { earnByVideo, giveKeys, oneKey } from '../../utils/rewards.ts';
import { ShareUtil } from '../../utils/ShareUtil.ts';
import { Toast } from '../../utils/Toast.ts';
import { leaveLevel } from '../leave.ts';
import { theLevel } from '../mechanics/acts.ts';
import { TextManager } from '../TextManager.ts';
import { passOver } from '../visit.ts';
import { askFriends, awaitFriend, friendsHelp } from './askFriends.ts';
import { forKey, forVideo, forVirtualKeyOr, offerTips } from './tips.ts';

const { Instance: online } = OnlineConfig;
const NO_TIP = '观看完视频才会有提示哦';

const report = (eventId: string, what: string) => Analytics.event({ eventId, extra: { [`GameUI_${what}`]: 1 } });

/**
 * Ends at scale 1, so that pulses can be repeated without drifting. One pulse takes twice the
 * given seconds.
 */
const pulse = (seconds: number, scale: number) => sequence(scaleTo(seconds, scale), scaleTo(seconds, 1));

/** Whatever the node was doing, it begins anew. */
function perform(node: Node, ...acts: Action[]) {
  // An interrupted pulse would leave the node at some scale in between, so both the old actions
  // and their trace go first.
  node.stop();
  node.scale = 1;
  node.run(sequence(...acts));
}

/** Above every level: where the player is, the ways out, and help for those who are stuck. */
export class LevelTopBar extends bound(
  {
    levelOrderTitle: Label,
    levelIndexRichText: Label,
    replay: Node,
    replayForRename: Node,
    moreGameButton: Node,
    tipsButton: Button,
    addTipsCardButton: Button,
    addTipsCardButton2: Button,
    shareButton: Button,
    shareButtonBubble: Node,
    shareButtonBubbleLabel: Label,
    tipsButtonBubble: Node,
    tips: Label,
  },
  Component,
) {
  levelIndexNumber = 0;

  setLevelIndex(level: number) {
    this.levelIndexNumber = level;
    this.levelOrderTitle.text = LevelOrderManager.getCurrentLevelOrderTitle();
    // A level that its chapter doesn't have has no number to show.
    this.levelIndexRichText.text = level > 0 ? `第${level}关` : '';
    const chapter = LevelOrderManager.getCurrentStartType();
    const { moreGameAfterLevel, addTipsCardInGame } = online[named('leveltopbarButtonShow', chapter)];
    // Zero or less keeps the button hidden. With 5, it is there from level 5 onwards.
    this.moreGameButton.active = moreGameAfterLevel > 0 && level >= moreGameAfterLevel;
    if (addTipsCardInGame.includes(level)) this.offerKey();
  }

  /** In one of several colours, as soon as that has come. */
  private offerKey() {
    const faces: string[] = ResUtils.levelTopbarImage.addTipsCardInGameArr;
    // Math.random stays below 1, so the index ends at length - 1 at most.
    const face = faces[Math.floor(Math.random() * faces.length)];
    const { node } = this.addTipsCardButton2;
    const appear = this.whileHere(() => {
      node.active = true;
    });
    ImageManager.instance.setNetWorkTexture2D(face, node, appear);
  }

  start() {
    // Levels with a CustomTextLayer get the other replay button; exactly one of the two is active.
    const asksForNames = theLevel().node.named('CustomTextLayer') !== undefined;
    this.replay.active = !asksForNames;
    this.replayForRename.active = asksForNames;
  }

  /** Tells beginners what the tips are for, by telling the tips. */
  showTipsButtonBubbleGuideUserUesing() {
    // A level without tips gives an empty bubble rather than the word undefined.
    this.tips.text = TextManager.instance.tipsText(this.levelIndexNumber)?.join('\n') ?? '';
    perform(this.tipsButtonBubble, show(), wait(3), hide());
  }

  showShareButtonBubbleTellUserFunction() {
    if (!friendsHelp()) return;
    this.shareButtonBubbleLabel.text = online.getObjectByIncreaseIndex(['找群友帮忙', '分享到群获取答案'])!;
    // Each pulse lasts 2 seconds, so the bubble is hidden again after about 4.
    perform(this.shareButtonBubble, show(), repeat(pulse(1, 0.88), 2), hide());
  }

  drawUserAttention({ node }: Button) {
    perform(node, repeat(pulse(0.5, 1.2), 6));
  }

  onClickLevelSelect() {
    report('NoAdBtn_Click', 'ReturnBtn_Click');
    click();
    leaveLevel();
  }

  onClickReplay() {
    openScene(sceneName());
  }

  onClickSkipFromVideo() {
    report('AdBtn_Vclick', 'Skip_Vclick');
    // Level and chapter are kept from the moment of the tap: by the time the video is over, the
    // player may be somewhere else.
    const level = theLevel();
    const chapter = LevelOrderManager.getCurrentStartType();
    const skip = () => {
      // The level's node is gone, so it can't be won any more; it is passed over by its number and
      // chapter instead.
      if (level.node.destroyed) return passOver(level.levelIndex, chapter);
      // It was won or lost before the video came.
      if (!level.isUndecided) return giveKeys();
      // Whoever has won it before has the way on already.
      if (LevelOrderManager.getCurrentGameWonLevels().includes(level.levelIndex)) giveKeys();
      // Set before win, so that whatever the win sets off can already tell a skipped level from a
      // solved one.
      level.isSkipped = true;
      level.win(0.01);
    };
    // Once the level is decided there is nothing to skip, and no video is asked for.
    if (level.isUndecided) earnByVideo('LevelTopbarSkip', skip, '未观看完视频\n不能跳过');
  }

  onClickTipsPreferredUseTipsCard() {
    report('AdBtn_Vclick', 'Tip_Vclick');
    // An ordinary key is used if there is one, otherwise a video has to be watched.
    offerTips(forKey('LevelTopbarTips', NO_TIP));
  }

  /** Spares the player's keys. */
  onClickTips() {
    report('AdBtn_Vclick', 'GetAnwser_Vclick');
    // A virtual key goes first where there are such keys, then a video; the ordinary keys are not
    // touched.
    offerTips(forVirtualKeyOr(forVideo('LevelTopbarTips', NO_TIP)));
  }

  onClickAddTipsCardFromVideo() {
    report('AdBtn_Vclick', 'Gift_Vclick');
    earnByVideo('LevelTipscards', () => giveKeys(1, `获得${oneKey}`, 2));
  }

  /** Friends see the whole screen, or where that is too tall, the prompt and the upper part of the picture. */
  onClickSharcForResult() {
    click();
    const { x, y, width } = this.node.worldBox;
    // A width of 750 gives a height of 600. The part reaches from y - height up to y, so it
    // adjoins the bar's own box.
    const height = (width * 4) / 5;
    const part = host.kind === 'wechat' ? { x, y: y - height, width, height } : { x: 0, y: 0, ...AREA };
    const help = () =>
      offerTips(open => {
        // With this switched on the tip opens at once; otherwise a friend is awaited for 2 seconds
        // first.
        if (online.increase) return open();
        awaitFriend(this, 2, () => {
          Toast.show('恭喜，成功邀请一名好友', 2.3);
          open();
        });
      });
    // If the bar is gone when the share succeeds, its level has been left, and keys take the place
    // of the tip.
    const come = () => (this.node.destroyed ? giveKeys() : help());
    ShareUtil.shareLevelWithScreenshots('level_topbar_share', this.levelIndexNumber, part, askFriends('答案', come));
  }
}
