import {
  between,
  carrying,
  display,
  drag,
  dragDecoy,
  goHome,
  level,
  listen,
  Node,
  overlap,
  press,
  right,
  settleAt,
  type TouchEvent,
  went,
  whilePlaying,
  wrong,
} from '../../level/words.ts';

/** The door is low. Of three robots one has legs like a telescope. */
export class LevelSorrel5_39 extends level({
  house: Node,
  boy1: Node,
  boy2: Node,
  boy3_2: Node,
  shadow: Node,
  heart: Node,
  boyNode: Node,
  footNode: Node,
}) {
  openTouch() {
    const { house, boy3_2, shadow, heart, boyNode, footNode } = this;
    const { x, y } = boyNode;
    const push = carrying([boy3_2], { along: 'y', within: between({ yMin: 0, yMax: 80 }) });
    // However long his legs are, he stands on the ground.
    const stand = () => {
      settleAt(boyNode, { x, y: y - boy3_2.y });
      goHome(boyNode);
    };
    listen(footNode, { move: whilePlaying(push), release: stand });

    const fits = () => boy3_2.y >= 70 && overlap(boyNode, house);
    const goIn = () => {
      boyNode.active = false;
      heart.active = true;
      display(shadow, 'shadow2');
      right(house, 2.2);
    };
    // Whoever pushes him down by his head means the same.
    const miss = (event: TouchEvent) => {
      if (overlap(boyNode, house) || went(event, 'down') < 60) return wrong(event);
      boy3_2.moveTo(boy3_2.x, 80);
      stand();
    };
    drag(boyNode, fits, goIn, { miss });
    dragDecoy(this.boy1, this.boy2);
    press(house, wrong);
  }
}
