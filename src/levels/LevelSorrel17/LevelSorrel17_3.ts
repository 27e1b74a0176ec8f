import {
  type Act,
  between,
  display,
  drag,
  level,
  Node,
  onto,
  overlap,
  pan,
  right,
  tap,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** The men's room is further down the corridor than one sees. */
export class LevelSorrel17_3 extends level({ mainLayer: Node, door1: Node, door2: Node, man: Node }) {
  openTouch() {
    const { door1, door2, man } = this;
    pan(this.mainLayer, { within: between({ xMin: -360, xMax: 0 }) });
    tapDecoy(door1);
    const enter: Act = event => {
      right(event);
      man.active = false;
      display(door2, 'taken');
    };
    tap(door2, enter);
    drag(man, onto(door2), enter, { miss: event => overlap(man, door1) && wrong(event) });
  }
}
