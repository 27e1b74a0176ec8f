import { display, hold, level, Node, nothing, right, vanish, wipe } from '../../level/words.ts';

/** Rubbing makes heat, and heat melts the enchanted ice. */
export class LevelSorrel17_126 extends level({ girl: Node, ice: Node }) {
  openTouch() {
    const { girl, ice } = this;
    const thaw = () => {
      vanish(ice, 0.3);
      right(girl);
      display(girl, 'thawed');
    };
    wipe(ice, thaw);
    // A warm hand that stays there melts it as well.
    hold(ice, 2, thaw, { tooSoon: nothing });
  }
}
