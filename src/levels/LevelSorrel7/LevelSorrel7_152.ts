import {
  display,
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
    });
    this.clickBaby();
    this.clickDrug();
    press(bubble, event => (this.isMixed && isHome(this.baby) ? this.feed(event) : wrong(event)));
  }

  /** In his brother's arms he forgets everything for a moment. */
  private clickBaby() {
    const { baby, face, boy1, boy2 } = this;
    const cuddle = () => {
      goTo(baby, { x: boy1.x + 64, y: boy1.y + 60 }, 0);
      display(baby, 'baby2');
      boy2.active = true;
      face.active = false;
      return () => {
        display(baby, 'baby1');
        boy2.active = false;
        face.active = true;
        goHome(baby, 0);
      };
    };
    drag(baby, onto(boy1), () => forAWhile(1, cuddle));
  }

  private clickDrug() {
    const { drug: carrots, milk, baby, face } = this;
    const refuse = () => {
      display(face, 'face2');
      goTo(carrots, { x: baby.x, y: baby.y - 62 }, 0);
      return () => {
        display(face, 'face1');
        goHome(carrots, 0);
      };
    };
    const mix = () => {
      carrots.active = false;
      display(milk, 'milk3');
      this.isMixed = true;
      this.clickMilk();
    };
    drag(
      carrots,
      () => onto(...(this.isOpen ? [milk, baby] : [baby]))(carrots),
      (_, target) => (target === milk ? mix() : forAWhile(1.3, refuse)),
    );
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
    goTo(milk, { x: baby.x, y: baby.y - 65 });
  }
}
