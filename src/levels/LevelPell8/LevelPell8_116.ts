import { closerTo, decoy, display, drag, dragDecoy, goTo, level, Node, right } from '../../level/words.ts';

/** Hide and seek in the garden. Nothing hides a pink chameleon, but it takes the colour of whatever it lies on. */
export class LevelPell8_116 extends level({ role_1: Node, role_3: Node, grass_1: Node, leaf: Node, dragon_2: Node }) {
  openTouch() {
    const { role_3: seeker, leaf, dragon_2: chameleon } = this;
    decoy(this.role_1, seeker);
    dragDecoy(chameleon);
    drag(leaf, closerTo(chameleon, this.grass_1), event => {
      goTo(leaf, chameleon, 0);
      display(seeker, 'role_2');
      display(chameleon, 'dragon_1');
      right(event, 2);
    });
  }
}
