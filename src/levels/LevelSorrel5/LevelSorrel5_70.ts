import { display, level, Node, press, right, wrong } from '../../level/words.ts';

/** Whoever took the picture stood with the sun behind, and left a shadow with long ears in it. */
export class LevelSorrel5_70 extends level({ photo: Node, man: Node, bear: Node, rabbit: Node, cat: Node }) {
  openTouch() {
    const { rabbit } = this;
    press([this.photo, this.man, this.bear, this.cat], wrong);
    press(rabbit, event => {
      display(rabbit, 'found');
      right(event);
    });
  }
}
