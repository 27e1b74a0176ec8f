import {
  display,
  drag,
  forAWhile,
  goHome,
  level,
  Node,
  nothing,
  off,
  onto,
  press,
  right,
  settle,
  vanish,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** Below both veils is a fox's mask. As soon as one of them is given a heart, the other one shows her face. */
export class LevelSorrel7_60 extends level({
  body1: Node,
  body2: Node,
  head1: Node,
  head2: Node,
  headdress1: Node,
  headdress2: Node,
  fish: Node,
  fire: Node,
  heart1: Node,
  heart2: Node,
  man: Node,
  hands: Node,
}) {
  openTouch() {
    const { body1, body2, head1, head2, headdress1, headdress2, fish, fire, heart1, heart2, man } = this;
    const heads = [head1, head2];
    const veils = [headdress1, headdress2];
    press([body1, body2, man, fire], wrong);
    for (const [index, veil] of veils.entries()) {
      const lift = () => {
        goHome(veil, 0.12);
        display(man, 'offering');
        heart1.active = true;
        heart2.active = true;
        this.hands.active = true;
      };
      // Whoever lifts it less is on the right way.
      drag(veil, off(heads[index]), lift, { miss: nothing });
    }
    let isGrilled = false;
    const use = (node: Node) => (isGrilled ? onto(...veils) : onto(fire))(node);
    drag(fish, use, (_, target) => {
      if (target === fire) {
        isGrilled = true;
        settle(fish);
        return display(fish, 'fish2');
      }
      vanish(fish, 0.2);
      const head = heads[veils.indexOf(target)];
      forAWhile(1.5, [head, target], () => {
        display(head, 'boy');
        target.active = false;
      });
    });
    drag([heart1, heart2], onto(...veils, body1, body2), ({ current: heart }, target) => {
      const [given, other] = [headdress1, body1].includes(target) ? [head1, head2] : [head2, head1];
      vanishInto(heart, given);
      for (const veil of veils) display(veil, 'headdress2');
      display(other, 'girl');
      right(other);
    });
  }
}
