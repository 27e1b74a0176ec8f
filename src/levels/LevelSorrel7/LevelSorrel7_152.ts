import { call, scaleTo, sequence, wait } from '../../engine/actions.ts';
import {
  almost,
  display,
  displayFor,
  drag,
  forAWhile,
  goHome,
  goTo,
  isHome,
  level,
  Node,
  nothing,
  onto,
  overlap,
  press,
  right,
  type TouchEvent,
  unlisten,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** The baby wants milk and no carrots. So the carrots go into the milk, once the carton is cut open. */
export class LevelSorrel7_152 extends level({
  baby: Node,
  face: Node,
  boy1: Node,
  boy2: Node,
  bubble: Node,
  drug: Node,
  milk: Node,
  scissor: Node,
}) {
  private isOpen = false;
  private isMixed = false;

  openTouch() {
    const { scissor, milk, bubble } = this;
    press([this.boy1, milk], wrong);
    drag(scissor, onto(milk), () => {
      scissor.active = false;
      display(milk, 'milk2');
      this.isOpen = true;
      // It may as well be poured over the carrots.
      unlisten(milk);
      drag(milk, onto(this.drug), () => this.mix());
    });
    this.clickBaby();
    this.clickDrug();
    press(bubble, event => (this.isMixed && isHome(this.baby) ? this.feed(event) : wrong(event)));
  }

  /** In his brother's arms he forgets everything for a moment. */
  private clickBaby() {
    const { baby, face, boy1, boy2 } = this;
    const cuddle = () => {
      goHome(baby, 0);
      forAWhile(1, [baby, face, boy2], () => {
        baby.moveTo(boy1.x + 64, boy1.y + 60);
        display(baby, 'baby2');
        boy2.active = true;
        face.active = false;
      });
    };
    drag(baby, onto(boy1), cuddle);
  }

  private clickDrug() {
    const { drug: carrots, milk, baby, face } = this;
    const refuse = () => {
      goHome(carrots);
      displayFor(1.3, face, 'face2');
    };
    drag(
      carrots,
      // From above they fall in.
      () => (this.isOpen && overlap(carrots, milk.worldBox) ? milk : onto(baby)(carrots)),
      (_, target) => (target === milk ? this.mix() : refuse()),
      // On the closed carton they are only too early.
      { miss: event => (overlap(carrots, milk) ? almost(milk) : wrongTap)(event) },
    );
  }

  private mix() {
    const { drug: carrots, milk } = this;
    carrots.active = false;
    // At once, for it is at home wherever it gets its next role.
    goHome(milk, 0);
    display(milk, 'milk3');
    this.isMixed = true;
    this.clickMilk();
  }

  private clickMilk() {
    const { milk, baby } = this;
    unlisten(milk);
    drag(
      milk,
      () => isHome(baby) && overlap(milk, baby),
      event => this.feed(event),
      { miss: nothing },
    );
  }

  private feed(event: TouchEvent) {
    const { milk, baby, face, bubble } = this;
    right(event);
    display(face, 'face3');
    bubble.active = false;
    // It stands on his bench, the straw in his mouth, and soon it is empty.
    const drink = call(() => display(milk, 'milk4'));
    milk.run(sequence(scaleTo(0.2, 0.6), wait(0.4), drink));
    goTo(milk, { x: baby.x, y: baby.y - 66 });
  }
}
