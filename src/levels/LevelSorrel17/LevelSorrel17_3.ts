import { between, display, level, Node, pan, right, tap, tapDecoy } from '../../level/words.ts';

/** The men's room is further down the corridor than one sees. */
export class LevelSorrel17_3 extends level({ mainLayer: Node, door1: Node, door2: Node, man: Node }) {
  openTouch() {
    const { door2, man } = this;
    pan(this.mainLayer, { within: between({ xMin: -360, xMax: 0 }) });
    tapDecoy(man, this.door1);
    tap(door2, event => {
      right(event);
      man.active = false;
      display(door2, 'taken');
    });
  }
}
