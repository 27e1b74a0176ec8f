/*
 * Replaces StartGift's picture, amount and way of remembering the gift, while loading, handing out
 * and closing stay inherited.
 */
import { GameConfig } from '../../core/GameConfig.ts';
import { StartGift } from './StartGift.ts';

/** Some levels later there is more. */
export class StartGift2 extends StartGift {
  protected readonly picture = this.resUtils.startImage.gift2.background;
  protected readonly keys = 2;
  protected readonly received = GameConfig.Instance.setStartGift2WasShowed;
}
