import { call, sequence, wait } from '../../engine/actions.ts';
import {
  decoy,
  display,
  displayFor,
  drag,
  dragDecoy,
  forAWhile,
  level,
  Node,
  OneFinger,
  onto,
  overlap,
  right,
  showFor,
  stayAt,
} from '../../level/words.ts';

/** There is no juicer, but somebody has very strong hands. */
export class LevelSorrel7_12 extends level({
  banana: Node,
  boy: Node,
  cup: Node,
  desk: Node,
  girl: Node,
  spoon: Node,
  watermelon: Node,
  juice: Node,
  boyCheckNode: Node,
  girlCheckNode: Node,
}) {
  openTouch() {
    const { banana, boy, cup, girl, spoon, watermelon, juice, boyCheckNode } = this;
    decoy(this.desk, boy, girl);
    dragDecoy(spoon);
    const guard = new OneFinger();
    let isFull = false;
    drag(banana, onto(boyCheckNode), () => this.mashBanana(), { guard });
    const squeeze = () => {
      watermelon.active = false;
      showFor(0.3, juice);
      displayFor(0.3, boy, 'boy2');
      display(cup, 'cup2');
      isFull = true;
    };
    drag(watermelon, onto(boyCheckNode), squeeze, { guard });
    const serve = () => {
      spoon.active = false;
      display(boy, 'boy2');
      display(girl, 'girl3');
      display(cup, 'cup3');
      stayAt(cup, { x: 158, y: 28 }, 0);
      right(cup, 1.8);
    };
    drag(cup, () => isFull && overlap(cup, this.girlCheckNode), serve, { guard });
  }

  /** It stands before her in a glass, and she takes the spoon. Nice, but nothing to drink. */
  private mashBanana() {
    const { banana, boy, cup, girl, spoon } = this;
    const taste = () => {
      spoon.active = false;
      display(girl, 'girl2');
    };
    const mash = () => {
      cup.active = false;
      display(boy, 'boy2');
      display(banana, 'banana2');
      stayAt(banana, { x: 83, y: 73 }, 0);
      girl.run(sequence(wait(0.8), call(taste)));
    };
    forAWhile(1.6, [cup, boy, girl, spoon], mash, () => (banana.active = false));
  }
}
