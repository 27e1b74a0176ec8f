import { moveBy, remove, sequence } from '../../engine/actions.ts';
import { picturesIn, type Sheet } from '../../engine/pictures.ts';
import { Sprite } from '../../engine/sprite.ts';
import { addressOf, textures } from '../../engine/textures.ts';
import { BaseGift } from '../../panels/BaseGift.ts';

/** A gift that flies by once, for those who are quick. */
export class FlyGift extends BaseGift {
  pictures: Sheet = {};
  protected place = 'OtherGift' as const;
  protected field = 'Gift_Vclick';

  start() {
    const gifts = picturesIn(this.pictures);
    const gift = addressOf(gifts[Math.floor(Math.random() * gifts.length)]);
    this.node.get(Sprite)!.picture = gift;
    // It doesn't set off before it can be seen.
    const fly = this.whileHere(() => this.node.run(sequence(moveBy(5, 1000, 0), remove())));
    textures.ask(gift, fly);
  }
}
