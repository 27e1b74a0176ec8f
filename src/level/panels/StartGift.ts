import { GameConfig } from '../../core/GameConfig.ts';
import { bound } from '../../engine/bind.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { giveKeys } from '../../utils/rewards.ts';
import { ResRequirer } from '../ResRequirer.ts';

/** A key for whoever has come so far: nothing has to be done for it. */
export class StartGift extends bound({ background: Node }, ResRequirer) {
  protected readonly picture: string = this.resUtils.startImage.gift.background;
  protected readonly keys: number = 1;

  onLoad() {
    this.setNetWorkSpriteImage(this.picture, this.background);
  }

  show(_level: number) {
    GameConfig.Instance.setStartGiftWasShowed();
  }

  onClickOK() {
    giveKeys(this.keys);
    this.node.get(Panel)!.close();
  }
}
