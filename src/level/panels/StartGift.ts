import { GameConfig } from '../../core/GameConfig.ts';
import { bound } from '../../engine/bind.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { giveKeys } from '../../utils/rewards.ts';
import { ResRequirer } from '../ResRequirer.ts';

/** A key for whoever has come so far: nothing has to be done for it. Until it is taken, it comes again. */
export class StartGift extends bound({ background: Node }, ResRequirer) {
  protected readonly picture: string = this.resUtils.startImage.gift.background;
  protected readonly keys: number = 1;
  protected readonly received = GameConfig.Instance.setStartGiftWasShowed;

  onLoad() {
    this.setNetWorkSpriteImage(this.picture, this.background);
  }

  onClickOK() {
    giveKeys(this.keys);
    this.received();
    this.node.get(Panel)!.close();
  }
}
