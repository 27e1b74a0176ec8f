import {
  between,
  display,
  drag,
  dragDecoy,
  eachFrame,
  goHome,
  isOut,
  level,
  Node,
  nothing,
  pan,
  press,
  right,
  tap,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** Nobody can read below the lamp over his desk. A bright one hangs further left, and one only has to go there. */
export class LevelSorrel5_175 extends level({
  mainLayer: Node,
  boy: Node,
  desk: Node,
  car: Node,
  game: Node,
  tv: Node,
  hand1: Node,
  hand2: Node,
  lamp1: Node,
  lamp2: Node,
}) {
  openTouch() {
    const { tv, lamp1, lamp2 } = this;
    const { y } = tv;
    pan(this.mainLayer);
    dragDecoy(this.car, this.game);
    press([this.boy, this.desk], wrong);
    tap(lamp1, wrong, { shared: true });
    const isLifted = () => tv.y >= y + 130;
    const bounds = between({ yMin: y, yMax: y + 200 });
    drag(tv, isLifted, () => this.watchTooMuch(), { along: 'y', within: bounds, back: 0.1, miss: nothing });
    eachFrame(() => {
      if (isOut(lamp2)) return;
      display(this.boy, 'glad');
      right(lamp2);
    });
  }

  /** Whoever plays with the television is drawn into it, and from then on he is on. */
  private watchTooMuch() {
    const { tv, boy, hand1, hand2 } = this;
    tv.state.isNotMove = true;
    goHome(tv, 0.1);
    hand1.active = hand2.active = true;
    this.after(0.3, () => vanishInto(boy, tv, 0.7));
    this.after(1, () => {
      hand1.active = hand2.active = false;
      display(tv, 'star');
      tv.state.isNotMove = false;
    });
  }
}
