import { drag, dragDecoy, goHome, goTo, level, Node, onto, press, right } from '../../level/words.ts';

/** Whom they like best stands beside the question. */
export class LevelPellIP1_6 extends level({ sheep: Node, wolf: Node, wolf_2: Node, lid: Node }) {
  openTouch() {
    const { sheep, wolf, wolf_2, lid } = this;
    const join = () => {
      right(sheep, 1.5);
      goTo(sheep, { x: 0, y: -190 }, 0.6);
    };
    press(sheep, join);
    // Who is brought to the friend has found him, too.
    drag([wolf, wolf_2], onto(sheep), event => {
      goHome(event.current, 0.3);
      join();
    });
    dragDecoy(lid);
  }
}
