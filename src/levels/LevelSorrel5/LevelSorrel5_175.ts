import { moveBy } from '../../engine/actions.ts';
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
  settle,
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
    const { boy, desk, tv, lamp1, lamp2 } = this;
    const { y } = tv;
    pan(this.mainLayer, { within: between({ xMin: 0, xMax: 360 }) });
    dragDecoy(this.car, this.game);
    settle(boy);
    press([boy, desk], wrong);
    tap(lamp1, wrong, { shared: true });
    const isLifted = () => tv.y >= y + 130;
    const bounds = between({ yMin: y, yMax: y + 200 });
    drag(tv, isLifted, () => this.watchTooMuch(), { along: 'y', within: bounds, back: 0.1, miss: nothing });
    eachFrame(() => {
      if (isOut(lamp2)) return;
      this.letHimOut();
      display(boy, 'glad');
      for (const thing of [boy, desk]) thing.run(moveBy(0.6, -380, 0));
      right(lamp2);
    });
  }

  /** Whoever plays with the television is drawn into it, and from then on he is on. */
  private watchTooMuch() {
    const { tv, boy, hand1, hand2 } = this;
    tv.state.isNotMove = true;
    goHome(tv, 0.1);
    hand1.active = hand2.active = true;
    this.after(0.3, () => this.gameOver || vanishInto(boy, tv, 0.7));
    this.after(1, () => {
      if (this.gameOver) return;
      hand1.active = hand2.active = false;
      display(tv, 'star');
      tv.state.isNotMove = false;
    });
  }

  /** Somebody has to do the homework. */
  private letHimOut() {
    const { tv, boy, hand1, hand2 } = this;
    hand1.active = hand2.active = false;
    display(tv, 'tv');
    boy.stop();
    boy.scale = 1;
    boy.rotation = 0;
    goHome(boy, 0);
  }
}
