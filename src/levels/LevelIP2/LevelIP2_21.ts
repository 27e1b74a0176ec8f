import { call, moveBy, moveTo, scaleTo, sequence, together, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  forAWhile,
  level,
  Node,
  onPurpose,
  onto,
  press,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';
import { flare } from './flare.ts';

/** There is no way to run from the splash but up. */
export class LevelIP2_21 extends level({
  balloon: Node,
  boy: Node,
  car: Node,
  bomb: Node,
  ice: Node,
  girl: Node,
  reach: Node,
  sugar: Node,
  tree: Node,
  boyLayer: Node,
}) {
  openTouch() {
    const { balloon, bomb, boy, car, ice, girl, reach, sugar, tree } = this;
    press(tree, wrong);
    dragDecoy(ice, sugar);
    const splash = (event: TouchEvent) => this.splash(event);
    press([boy, car], splash);
    const home = girl.position;
    const rise = () => {
      balloon.state.isNotMove = girl.state.isNotMove = true;
      girl.add(balloon).moveTo(-54, 184);
      display(balloon, 'held');
      display(girl, 'girl3');
      girl.run(moveTo(2, home.x + 10, -15));
      right(this.node);
      // He still comes, for nothing: the splash stays below her feet.
      bomb.y -= 40;
      this.after(0.8, () => this.charge());
      this.after(1.7, () => display(boy, 'boyFoiled'));
    };
    // Whoever holds the string out to her has the balloons over the tree.
    drag(balloon, onto(girl, reach), rise);
    // Whoever lifts her up to the balloons means the same.
    drag(girl, onto(balloon), rise, { tap: splash, miss: onPurpose(splash) });
  }

  private charge() {
    this.boyLayer.run(together(scaleTo(0.8, 1), moveBy(0.8, 0, -153)));
    this.bomb.run(sequence(wait(0.8), flare));
  }

  private splash(event: TouchEvent) {
    const { bomb, girl, boyLayer } = this;
    const soak = () => {
      display(girl, 'girl2');
      wrong(event);
    };
    forAWhile(2.5, [bomb, girl, boyLayer], () => {
      this.charge();
      girl.run(sequence(wait(0.8), call(soak)));
    });
  }
}
