import { display, drag, goHome, level, Node, right, tapDecoy, touching } from '../../level/words.ts';

/** Whether the mushroom is poisonous is for the white mouse to find out. */
export class LevelSorrel17_125 extends level({ boy: Node, mouse: Node, mushroom: Node }) {
  openTouch() {
    const { boy, mouse, mushroom } = this;
    tapDecoy(boy);
    drag([mushroom, mouse], touching(mushroom, mouse), () => {
      mushroom.active = false;
      goHome(mouse);
      display(mouse, 'mouse2');
      display(boy, 'warned');
      right(mouse);
    });
  }
}
