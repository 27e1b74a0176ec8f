import { click } from '../../core/AudioManager.ts';
import { callEgg } from '../../core/eggs.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { ProductConfig } from '../../core/ProductConfig.ts';
import { hide } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { Toggle } from '../../engine/toggle.ts';
import { BEFORE_CLOSING } from '../../panels/pieces.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';
import { ShareUtil } from '../../utils/ShareUtil.ts';
import { theLevel } from '../played.ts';
import { ResRequirer } from '../ResRequirer.ts';
import { TextManager } from '../TextManager.ts';
import { askFriends, friendsHelp } from './askFriends.ts';
import { openTipsOf } from './tips.ts';

const { Instance: online } = OnlineConfig;

/** The two tips of a level. Each time it appears it opens one more; the second can be had here as well. */
export class LevelTips extends bound(
  {
    close: Node,
    tipsFrameArray: [Node],
    tipsTextArray: [Label],
    btNode: Node,
    btn1_shareWeXin: Node,
    keyArea: Node,
    okBtn: Node,
    okBtnLabel: Label,
    toggleAd: Toggle,
  },
  ResRequirer,
) {
  level = 0;

  setLevelIndex(level: number) {
    this.level = level;
    callEgg('LevelTips_MoveTitle', 'onMoveTitle', { levelTips: this });
  }

  onEnable() {
    this.openNext();
  }

  private openNext() {
    if (online.tipsNumber !== 1) LevelOrderManager.setCurrentGameTipsExistCount(this.level - 1);
    this.showOrHideTheSecondTipsFrameByTipsExistCount();
  }

  /**
   * Gives what shows the next tip, for whoever pays for it. That may take a video: if the level has been left or solved by
   * then, or the tip was had for a key, it is worth a key.
   */
  nextTip() {
    const { node, level } = this;
    const known = openTipsOf(level);
    return () => {
      const isWanted = node.inScene && !theLevel().isAnswered && known < 2 && openTipsOf(level) === known;
      if (!isWanted) giveKeys();
      else if (node.active) this.openNext();
      else node.active = true;
    };
  }

  /** The second tip can still be had. */
  private get hasMore() {
    return online.tipsNumber !== 1 && openTipsOf(this.level) === 1;
  }

  showOrHideTheSecondTipsFrameByTipsExistCount() {
    const { hasMore, close, toggleAd } = this;
    const tips = TextManager.instance.tipsText(this.level) ?? ['', ''];
    const shown = online.tipsNumber === 1 ? [tips[1]] : [tips[0], hasMore ? '' : tips[1]];
    for (const [index, frame] of this.tipsFrameArray.entries()) {
      frame.active = index in shown;
      this.tipsTextArray[index].text = shown[index] ?? '';
    }
    this.btNode.active = hasMore;
    this.btn1_shareWeXin.active = friendsHelp();

    // Some builds let the player tick whether a video comes first, and have one button for both answers.
    const { HideToggleAd: isPlain } = ProductConfig;
    this.keyArea.active = isPlain && hasMore;
    close.active = isPlain && !hasMore;
    if (isPlain && hasMore) this.after(BEFORE_CLOSING, this.allowToClose);
    this.okBtn.active = !isPlain;
    const isListed =
      LevelOrderManager.getCurrentStartType() === 1 && online.levelTipsUseAddTipsCardAD.includes(this.level);
    toggleAd.node.active = !isPlain && isListed;
    toggleAd.on = toggleAd.node.active && hasMore;
    this.updateBtnLabelString();
  }

  private allowToClose() {
    this.close.active = true;
  }

  updateBtnLabelString() {
    this.okBtnLabel.text = this.toggleAd.on ? '确定' : '关闭';
  }

  onClickButtonTips() {
    if (this.hasMore && GameConfig.Instance.usePropTipsCard(1)) this.openNext();
  }

  onClickButtonFreeKey() {
    click();
    earnByVideo('LevelTips', this.nextTip());
  }

  onClickButtonShareWeXin() {
    click();
    ShareUtil.share('level_tips', this.level, askFriends(ProductConfig.PropTipsCardName, this.nextTip()));
  }

  onClickButtonOK() {
    if (!this.toggleAd.on) return this.onClickButtonClose();
    click();
    earnByVideo('LevelTips', this.nextTip());
  }

  onClickButtonClose() {
    click();
    this.node.get(Panel)!.close(hide());
  }
}
