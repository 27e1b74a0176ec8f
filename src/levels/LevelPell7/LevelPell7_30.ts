import { display, dragDecoy, goTo, level, Node, right, tilt } from '../../level/words.ts';

/** The hat is for the player: it sits when the phone lies on one's head, face down. */
export class LevelPell7_30 extends level({ hat: Node, mirror: Node, keeper: Node }) {
  openTouch() {
    const { hat } = this;
    dragDecoy(hat);
    tilt(
      ({ z }) => z >= -1.1 && z <= -0.4,
      () => {
        display(hat, 'worn');
        hat.rotation = 180;
        hat.scale = 0.8;
        right(hat, 2);
        goTo(hat, { x: 132, y: 60 }, 0.4);
        display(this.mirror, 'charmed');
        display(this.keeper, 'glad');
      },
    );
  }
}
