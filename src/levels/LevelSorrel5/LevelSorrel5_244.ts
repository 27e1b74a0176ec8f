import { display, dragDecoy, level, Node, right, swipe } from '../../level/words.ts';

/** Rain takes off what she painted on her face for the stage, if only he takes the umbrella away. */
export class LevelSorrel5_244 extends level({ girl: Node, man: Node, umbrella: [Node], ice: Node, vip: Node }) {
  openTouch() {
    const { girl, man, umbrella } = this;
    dragDecoy(this.ice, this.vip);
    const wash = () => {
      display(girl, 'girl2');
      display(man, 'man2');
      right(this.node);
    };
    for (const each of [man, ...umbrella]) swipe(each, ['right', 'up', 'down'], wash);
    // She may just as well step out from under it.
    swipe(girl, 'left', wash);
  }
}
