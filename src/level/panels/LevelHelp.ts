/*
 * Switches between two pages and turns a press on the call button into the way to pay that fits
 * the open page. The open page is not stored apart: `helpType` reads it from the nodes under
 * `container`.
 */
import { click } from '../../core/AudioManager.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { bound } from '../../engine/bind.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { ShareUtil } from '../../utils/ShareUtil.ts';
import { ResRequirer } from '../ResRequirer.ts';
import { askFriends } from './askFriends.ts';
import { offerTips } from './tips.ts';

type HelpType = 'HelpByKey' | 'HelpByShare';

/** Offers the next tip for a key of the second kind, or for asking friends. */
export class LevelHelp extends bound({ container: Node }, ResRequirer) {
  levelIndex = 0;

  /** Which of its pages is open. */
  set helpType(type: HelpType) {
    for (const page of this.container.children) page.active = page.name === type;
  }
  get helpType() {
    // Needs an active page; if several are active, the first one counts.
    return this.container.children.find(page => page.active)!.name as HelpType;
  }

  onClickButtonClose() {
    click();
    this.node.get(Panel)!.close();
  }

  onClickButtonCall() {
    click();
    if (this.helpType === 'HelpByShare')
      return offerTips(open => ShareUtil.share('default', this.levelIndex, askFriends('答案', open)));
    const { useVirtualCoinkey, hasVirtualCoinkey } = GameConfig.Instance;
    // A key that can't be used leaves the tip closed.
    offerTips(open => useVirtualCoinkey(1) && open());
    // Looked at after the offer: with no key left, the next press asks friends instead.
    if (!hasVirtualCoinkey(1)) this.helpType = 'HelpByShare';
  }
}
