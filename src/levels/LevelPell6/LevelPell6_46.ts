import { type Act, display, drag, goHome, goTo, isSeen, level, Node, progress, right } from '../../level/words.ts';

/** A flower wants to see the sun, and clouds are before it. */
export class LevelPell6_46 extends level({ clouds: Node, flower: Node, sun: Node }) {
  openTouch() {
    const { clouds, flower, sun } = this;
    const bloom: Act = event => {
      for (const thing of [sun, flower]) goHome(thing);
      goTo(clouds, { x: -150, y: 200 });
      display(flower, 'flower_2');
      right(event, 2);
    };
    drag([sun, flower], () => isSeen(sun, clouds), bloom);
    // Whoever has pushed them only a little is on the right way.
    drag(clouds, () => isSeen(sun, clouds), bloom, { moved: progress });
  }
}
