import { decoy, display } from '../../level/words.ts';
import { pullApart } from './parting.ts';
import { WaterFight } from './WaterFight.ts';

/** The smaller one loses: so the player's tank has to grow. */
export class LevelPell7_13 extends WaterFight {
  openTouch() {
    super.openTouch();
    const { tankMin } = this;
    decoy(this.tankMax);
    pullApart(tankMin, pixels => {
      const size = Math.min(tankMin.scaleY + pixels / 50, 1.5);
      [tankMin.scaleX, tankMin.scaleY] = [-size, size];
      if (this.condition || size <= 1.2) return;
      this.condition = true;
      // The other hand is free for the button.
      tankMin.asksForTwo = false;
      display(tankMin, 'cheers');
    });
  }

  protected get loser() {
    return this.condition ? this.tankMax : this.tankMin;
  }
}
