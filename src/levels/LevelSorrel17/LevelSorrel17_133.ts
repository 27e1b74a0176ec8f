import { easeOut, fadeOut, scaleTo, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  inArea,
  isHome,
  isSeen,
  level,
  loose,
  Node,
  overlap,
  right,
  tap,
  tapDecoy,
} from '../../level/words.ts';

/** Somebody behind the stone would love to have mosquitoes for supper. */
export class LevelSorrel17_133 extends level({
  boy: Node,
  frog: Node,
  mosquito: Node,
  stone: Node,
  tongue: Node,
}) {
  openTouch() {
    const { boy, frog, mosquito, stone, tongue } = this;
    tapDecoy(boy);
    loose(stone, { within: inArea });
    const feast = () => {
      right(frog, 1.8);
      display(frog, 'hungry');
      tongue.active = isHome(mosquito);
      tongue.scaleY = 0;
      tongue.run(sequence(scaleTo(0.15, 1, 1, easeOut), wait(0.15), scaleTo(0.15, 1, 0)));
      mosquito.run(sequence(wait(0.2), fadeOut(0.1)));
      this.after(0.5, () => {
        display(boy, 'relieved');
        display(frog, 'full');
      });
    };
    // Many carry it to its supper, or its supper to it.
    tap(frog, feast, { at: 'release' });
    drag(mosquito, () => isSeen(frog, stone) && overlap(frog, mosquito), feast);
  }
}
