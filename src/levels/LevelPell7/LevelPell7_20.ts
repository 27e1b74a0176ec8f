import { type Act, display, drag, goTo, isSeen, level, Node, right } from '../../level/words.ts';
import { glimpsed } from './glimpsed.ts';

/** She won't ride on a bicycle, but there is a car behind it. */
export class LevelPell7_20 extends level({ girl: Node, man: Node, car: Node, bike: Node }) {
  openTouch() {
    const { bike, car, girl, man } = this;
    const invite: Act = event => {
      goTo(bike, { x: 145, y: -270 });
      display(girl, 'charmed');
      display(man, 'proud');
      right(event, 2);
    };
    // As soon as one can get in, he need not push it any further.
    drag([bike, man, girl], () => isSeen(car, bike), invite, { moved: glimpsed(car, bike) });
  }
}
