import { fadeOut, wobble } from '../../engine/actions.ts';
import { displayFor, drag, inSight, isOut, level, listen, loose, Node, nothing, right } from '../../level/words.ts';

/** The pig won't leave the screen, but the word for him will. */
export class LevelIP2_7 extends level({ pig: Node, title2: Node }) {
  openTouch() {
    const { pig, title2 } = this;
    loose(pig, inSight);
    const refuse = () => {
      displayFor(1.5, pig, 'pig_stays');
      pig.run(wobble(0.4, 5, 2));
    };
    listen(pig, { release: event => event.touch.isTap || refuse() });

    const leave = () => {
      title2.run(fadeOut(0.2));
      right(this.node);
    };
    drag(title2, word => isOut(word, 20), leave, { tap: nothing, miss: nothing, back: 0.2 });
  }
}
