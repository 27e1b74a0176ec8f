import { display, drag, level, Node, onto, right, tapDecoy } from '../../level/words.ts';

/** Whether the mushroom is poisonous is for the white mouse to find out. */
export class LevelSorrel17_125 extends level({ boy: Node, mouse: Node, mushroom: Node }) {
  openTouch() {
    tapDecoy(this.boy, this.mouse);
    drag(this.mushroom, onto(this.mouse), () => {
      this.mushroom.active = false;
      display(this.mouse, 'mouse2');
      display(this.boy, 'warned');
      right(this.mouse);
    });
  }
}
