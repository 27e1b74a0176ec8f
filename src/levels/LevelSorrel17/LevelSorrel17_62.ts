import { fadeOut, scaleTo, together } from '../../engine/actions.ts';
import { click, display, goHome, goTo, level, Node, nothing, overlap, wield } from '../../level/words.ts';
import { HoldOut } from './HoldOut.ts';

/** A fish has taken the bird's bed, since the lake is frozen. It would rather be in the water pipe. */
export class LevelSorrel17_62 extends level({ bed: Node, fish: Node, quilt: Node }, HoldOut) {
  openTouch() {
    super.openTouch();
    const { fish, tubeArr } = this;
    const slipAway = () => {
      const tube = tubeArr.find(each => overlap(fish, each));
      if (!tube) return;
      display(tube, 'tube_fish');
      fish.state.isNotMove = true;
      fish.run(together(scaleTo(0.2, 0), fadeOut(0.2)));
    };
    const guard = this.finger;
    wield(fish, slipAway, { guard, start: click, tap: nothing, miss: nothing });
  }

  protected lookAround() {
    const { bed, bird, fish, quilt } = this;
    this.rest(this.meets(quilt));
    if (fish.state.isNotMove || !this.meets(bed)) return;
    this.crash();
    goTo(fish, bird, 0.1);
  }

  protected resetGame() {
    super.resetGame();
    const { fish, tubeArr } = this;
    for (const tube of tubeArr) display(tube, 'tube_danger');
    fish.stop();
    fish.state.isNotMove = false;
    fish.scale = 1;
    fish.opacity = 255;
    goHome(fish, 0);
  }
}
