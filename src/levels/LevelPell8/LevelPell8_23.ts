import { scaleTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  goTo,
  level,
  lost,
  Node,
  onPurpose,
  right,
  solved,
  touching,
  vanishInto,
} from '../../level/words.ts';

/** Grass is for sheep, says the wolf; with a sheep around his shoulders he tries some. There is only one chance. */
export class LevelPell8_23 extends level({ sheep: Node, grass_sheep: Node, grass_wolf: Node, wolf: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { sheep, wolf, grass_sheep, grass_wolf } = this;
    const things = [sheep, wolf, grass_sheep, grass_wolf];
    const mouthOf = (animal: Node) => animal.children[0];
    const serve = (served: () => void) => {
      for (const thing of things) thing.state.isNotMove = true;
      this.after(0.8, served);
    };
    drag(
      things,
      touching(wolf, sheep),
      event => {
        solved();
        sheep.active = false;
        // Where he came for it himself he would hang over the frame.
        goHome(wolf, 0);
        display(wolf, 'wolf_2');
        vanishInto(grass_wolf, mouthOf(wolf), 0.8);
        serve(() => {
          display(wolf, 'munching');
          right(event, 2);
        });
      },
      {
        miss: onPurpose(event => {
          vanishInto(grass_sheep, mouthOf(sheep), 0.8);
          goTo(grass_wolf, mouthOf(wolf), 0.8);
          grass_wolf.run(scaleTo(0.8, 0.5));
          display(wolf, 'wolf_3');
          serve(() => lost(event));
        }),
      },
    );
  }
}
