import { bound } from '../../engine/bind.ts';
import { GrowTips } from './GrowTips.ts';
import { wifeManager } from './wifeManager.ts';

/** Somebody would like to move in; who it is shows at home. */
export class upgradeWifePrefabTips extends bound({ guests: [wifeManager] }, GrowTips) {
  start() {
    this.guests.forEach((guest, place) => {
      guest.init(7 + 2 * place, true);
      guest.setBlackTexture();
    });
  }
}
