import {
  almostTap,
  click,
  display,
  drag,
  goTo,
  level,
  Node,
  right,
  tapDecoy,
  touching,
  wrongTap,
} from '../../level/words.ts';

/** The meat on its spit belongs over the fire; its `checkNode` has to get there. */
export class LevelSorrel17_31 extends level({
  fire: Node,
  man: Node,
  meat: Node,
  mountain: Node,
  tent: Node,
  checkNode: Node,
}) {
  openTouch() {
    tapDecoy(this.fire, this.man, this.mountain, this.tent);
    drag(
      this.meat,
      touching(this.checkNode, this.fire),
      () => {
        click();
        right(this.meat);
        goTo(this.meat, this.fire);
        this.after(0.3, () => {
          display(this.meat, 'roast');
          display(this.man, 'fed');
        });
      },
      { tap: almostTap(this.meat), miss: wrongTap },
    );
  }
}
