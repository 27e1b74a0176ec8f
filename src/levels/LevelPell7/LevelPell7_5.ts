import { display, level, Node, press, right, wipe, wrong } from '../../level/words.ts';

/** His eyes are all right: he has come in from the cold, and his glasses are steamed up. */
export class LevelPell7_5 extends level({ chart: Node, dizzy: Node, man: Node }) {
  openTouch() {
    press([this.man, this.chart], wrong);
    wipe(this.dizzy, event => {
      display(this.man, 'sees');
      right(event);
    });
  }
}
