import { jumpBy, moveBy, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  forAWhile,
  inTurn,
  level,
  Node,
  onto,
  press,
  progress,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** In one wardrobe sits a ghost with a cold, in the other one lie the tissues. To open either costs a wrong move. */
export class LevelSorrel7_98 extends level({
  boy: Node,
  face: Node,
  feces: Node,
  firstDoor: Node,
  flashlight: Node,
  ghostHand: Node,
  girl: Node,
  hand: Node,
  secondDoor: Node,
  smell: Node,
  tissue: Node,
}) {
  openTouch() {
    const { boy, face, feces, firstDoor, ghostHand, girl, hand, secondDoor, tissue } = this;
    const findGhost = () => {
      display(firstDoor, 'open');
      face.active = ghostHand.active = true;
    };
    const findTissues = () => {
      display(secondDoor, 'open');
      tissue.active = true;
    };
    press(firstDoor, inTurn(findGhost, progress, wrong));
    press(secondDoor, inTurn(findTissues, progress, wrong));
    press([boy, hand], event => {
      if (ghostHand.active) this.pullAtHim();
      wrong(event);
    });
    const bounce = () => feces.running() || feces.run(jumpBy(0.7, 0, 0, 150));
    press([girl, feces], inTurn(bounce, wrong));
    // Behind a closed door nobody can be helped.
    const isReached = () => ghostHand.active && onto(ghostHand, face)(tissue);
    drag(tissue, isReached, () => {
      stayAt(tissue, ghostHand, 0);
      right(boy, 2.8);
      this.thank();
    });
  }

  /** With the crook of his umbrella, but the ghost won't come out. */
  private pullAtHim() {
    const { boy, face, hand, ghostHand } = this;
    const all = [boy, face, hand, ghostHand];
    forAWhile(0.9, all, () => {
      hand.run(moveBy(0.3, 0, 50));
      for (const thing of all) thing.run(sequence(wait(0.4), moveBy(0.1, thing === ghostHand ? 80 : 40, 0)));
    });
  }

  /** He blows his nose, and has a present for the boy. */
  private thank() {
    const { boy, face, flashlight, ghostHand, girl, smell, tissue } = this;
    this.after(0.5, () => (ghostHand.active = tissue.active = false));
    this.after(1, () => {
      display(face, 'cured');
      ghostHand.active = flashlight.active = true;
    });
    this.after(1.5, () => {
      smell.active = true;
      display(boy, 'glad');
      display(girl, 'cheered');
    });
  }
}
