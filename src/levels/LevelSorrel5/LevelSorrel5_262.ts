import {
  display,
  drag,
  isOut,
  level,
  Node,
  once,
  press,
  right,
  rub,
  swipe,
  takenOff,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Below the cloth one sees whose paws they are. Above it he keeps his wool on until somebody takes it off. */
export class LevelSorrel5_262 extends level({
  people: Node,
  hair: Node,
  bubble1: Node,
  bubble2: Node,
  cloth: Node,
}) {
  openTouch() {
    const { people, hair, cloth } = this;
    press([people, this.bubble1, this.bubble2], wrong);
    swipe(cloth, 'up', () => display(cloth, 'cloth2'));
    swipe(cloth, ['left', 'right', 'down'], () => vanish(cloth));
    rub(cloth, 10, () => vanish(cloth));
    const unmask = once(() => {
      vanish(hair, 0.15);
      display(people, 'exposed');
      right(this.node);
    });
    drag(hair, takenOff, unmask, { moved: event => isOut(hair) && unmask(event) });
  }
}
