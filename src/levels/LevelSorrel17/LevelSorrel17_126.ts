import { display, level, Node, right, wipe } from '../../level/words.ts';

/** Rubbing makes heat, and heat melts the enchanted ice. */
export class LevelSorrel17_126 extends level({ girl: Node, ice: Node }) {
  openTouch() {
    const { girl, ice } = this;
    const thaw = () => {
      right(girl);
      display(girl, 'thawed');
    };
    wipe(ice, thaw);
  }
}
