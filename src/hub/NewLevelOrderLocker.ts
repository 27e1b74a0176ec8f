import { type Chapter, LevelOrderTitle } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { bound } from '../engine/bind.ts';
import { Button } from '../engine/button.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { Panel } from '../engine/panel.ts';
import { openScene, sceneName, stage } from '../engine/scenes.ts';
import { Toggle } from '../engine/toggle.ts';
import { ResRequirer } from '../level/ResRequirer.ts';
import { BEFORE_CLOSING } from '../panels/pieces.ts';
import { earnByVideo } from '../utils/rewards.ts';
import { Toast } from '../utils/Toast.ts';
import { openChapter, progressBefore, unlockChapter } from './entry.ts';

const { Instance: memory } = GameConfig;
const { Instance: online } = OnlineConfig;

/** Says what opens a locked chapter, and opens it for those who watch videos instead. */
export class NewLevelOrderLocker extends bound(
  {
    chapterTitle: Label,
    describe: Label,
    before: Label,
    adVideoFrequency: Label,
    btn_OK: Button,
    toggleAd: Toggle,
    close: Node,
  },
  ResRequirer,
) {
  /** Leads on to the levels of the chapter; otherwise the player stays where he is. */
  autoLoadLevelSelectSceneV2 = true;
  private chapter!: Chapter;
  private readonly screen = stage();
  /** Videos that open the chapter; what is tuned meanwhile counts for the next dialog. */
  private readonly limit = online.adVideoFrequencyLimitToUnlockLevelOrder;

  onLoad() {
    const { toggleAd, close } = this;
    toggleAd.on = true;
    toggleAd.node.active = !ProductConfig.HideToggleAd;
    close.active = ProductConfig.HideToggleAd;
    // Only the cross comes later: whoever knows another way out takes it at once.
    const { scale } = close;
    close.scale = 0;
    this.after(BEFORE_CLOSING, () => (close.scale = scale));
    this.describe.text = online.adVideoToUnlockLevelOrder ? '通关前面的关卡\n即可自动解锁' : '通关上一模式后\n自动解锁';
    this.updateBtnLabelString();
  }

  get lockType() {
    return this.chapter;
  }
  set lockType(chapter) {
    this.chapter = chapter;
    this.chapterTitle.text = `「${LevelOrderTitle[chapter]}」`;
    this.before.text = progressBefore(chapter);
    this.tellProgress();
    if (this.limit < 1) this.unlock();
  }

  private get watched() {
    return memory.getAdVideoShowFrequencyForUnlockNewLevelOrder(this.chapter);
  }

  private tellProgress() {
    this.adVideoFrequency.text = `（ 看${this.limit}次广告解锁: ${this.watched}/${this.limit}）`;
  }

  updateBtnLabelString() {
    this.btn_OK.node.getBelow(Label)!.text = this.toggleAd.on ? '确定' : '关闭';
  }

  onClickBtnOK() {
    if (!this.toggleAd.on) return this.obClickBtnClose();
    earnByVideo('NewLevelOrderLocker', this.count, '未观看完视频，无法解锁');
  }

  private count = () => {
    memory.addAdVideoShowFrequencyForUnlockNewLevelOrder(this.chapter);
    this.tellProgress();
    const left = this.limit - this.watched;
    if (left > 0) Toast.show(`再看 ${left} 次视频广告\n即可解锁`);
    else this.unlock();
  };

  obClickBtnClose() {
    this.node.get(Panel)!.close();
  }

  private unlock() {
    // Who has gone elsewhere before the video came is left there.
    if (this.screen.destroyed) {
      unlockChapter(this.chapter);
      return Toast.show(`已解锁${LevelOrderTitle[this.chapter]}`);
    }
    openChapter(this.chapter);
    openScene(this.autoLoadLevelSelectSceneV2 ? LevelOrderManager.getCurrentSelectScene() : sceneName());
    this.obClickBtnClose();
  }
}
