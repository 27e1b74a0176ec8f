import { display, drag, goHome, level, Node, onto, right, tapDecoy } from '../../level/words.ts';

/** The coconut is long empty, but a drop of dew hangs from the palm. */
export class LevelSorrel17_118 extends level({
  coconut: Node,
  desert: Node,
  drop: Node,
  man: Node,
  tree: Node,
}) {
  openTouch() {
    const { coconut, drop, man } = this;
    const drink = () => {
      right(drop);
      drop.active = false;
      display(man, 'man2');
    };
    tapDecoy(this.desert, this.tree);
    drag(drop, onto(man, coconut), drink, { tap: drink });
    drag([coconut, man], onto(drop), ({ current }) => {
      drink();
      goHome(current, 0.3);
    });
  }
}
