import { click } from '../../core/AudioManager.ts';
import { ProductConfig } from '../../core/ProductConfig.ts';
import { hide } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { earnByVideo, giveKeys, oneKey } from '../../utils/rewards.ts';
import { ShareUtil } from '../../utils/ShareUtil.ts';
import { ResRequirer } from '../ResRequirer.ts';
import { askFriends, awaitFriend, friendsHelp } from './askFriends.ts';
import { forKey, offerTips } from './tips.ts';

/** Shows how many keys the player has, in a level as in the hub; a tap on them tells what they are good for. */
export class LevelTipsCards extends bound(
  { container: Node, btns_getter: Node, useTipsCardButton: Node, getTipsCardByShareButton: Node },
  ResRequirer,
) {
  level = 0;
  /** Whether the hub shows them too. */
  showSceneOptionAtStart = true;
  onOpen = () => {};

  setShowScene(scene: 'levelScene' | 'startScene') {
    this.node.find('showButton-forLevelScene')!.active = scene === 'levelScene';
    this.node.find('showButton-forStartScene')!.active = scene === 'startScene' && this.showSceneOptionAtStart;
    this.useTipsCardButton.active = scene === 'levelScene';
    // On the hub the ways to get keys have the room below to themselves.
    if (scene === 'startScene') this.btns_getter.y = -150;
  }

  onClickShowButton() {
    click();
    this.getTipsCardByShareButton.active = friendsHelp();
    this.container.active = true;
    this.onOpen();
  }

  onClickButtonClose() {
    click();
    this.container.get(Panel)!.close(hide());
  }

  onClickButtonUseCard() {
    this.onClickButtonClose();
    offerTips(forKey('LevelTipscards'));
  }

  onClickButtonGetCardByVideoAD() {
    earnByVideo('LevelTipscards', () => giveKeys(1, `获得${oneKey}`, 2));
  }

  onClickButtonGetCardByShare() {
    click();
    const earn = () => giveKeys(1, `恭喜，成功邀请一名好友\n获得${oneKey}`, 2.3);
    const come = () => awaitFriend(this, 3 + 4 * Math.random(), earn);
    ShareUtil.share('level_tips_cards', this.level, askFriends(ProductConfig.PropTipsCardName, come));
  }
}
