import { apart, display, drag, level, Node, right } from '../../level/words.ts';

/** A flower wants to see the sun, and clouds are before it. */
export class LevelPell6_46 extends level({ clouds: Node, flower: Node, sun: Node }) {
  openTouch() {
    const { clouds, flower, sun } = this;
    drag([clouds, sun, flower], apart(clouds, sun), event => {
      display(flower, 'flower_2');
      right(event, 2);
    });
  }
}
