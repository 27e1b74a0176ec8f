import { apart, display, drag, level, Node, right } from '../../level/words.ts';

/** She won't ride on a bicycle, but there is a car behind it. */
export class LevelPell7_20 extends level({ girl: Node, man: Node, car: Node, bike: Node }) {
  openTouch() {
    drag([this.bike, this.man, this.girl], apart(this.bike, this.car), event => {
      display(this.girl, 'charmed');
      display(this.man, 'proud');
      right(event, 2);
    });
  }
}
