import { call, moveTo, scaleTo, sequence, together, wait } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  animate,
  display,
  drag,
  dragDecoy,
  knock,
  level,
  Node,
  overlap,
  pushUp,
  right,
  undisturbed,
} from '../../level/words.ts';

/** So high the stilts are pushed when he is short enough for his door. */
const SHORT = 78;

/** So far they go in, whether one pushes their feet up or the man down. */
const PUSH = 70;

/** The master of the house can't get in on stilts, but his can be pushed up. Who knocks on the house wakes its bats. */
export class LevelSorrel5_112 extends level({
  house: Node,
  shadow: Node,
  heart: Node,
  boy1: Node,
  boy2: Node,
  boyNode: Node,
  boy3_2: Node,
  footNode: Node,
  bats: [Node],
}) {
  openTouch() {
    const { house, shadow, heart, boyNode, boy3_2: stilts } = this;
    dragDecoy(this.boy1, this.boy2);
    drag(
      boyNode,
      () => stilts.y >= SHORT && overlap(boyNode, house),
      () => {
        boyNode.active = false;
        heart.active = true;
        display(shadow, 'shadow2');
        right(house, 2.2);
      },
      pushUp(boyNode, stilts, this.footNode, PUSH),
    );
    knock(house, 4, undisturbed(this.fly), { repeat: true });
  }

  private fly = (_: unknown, over: () => void) => {
    const [last] = this.bats.slice(-1);
    let delay = 0.15;
    for (const bat of this.bats) {
      const { x, y } = bat;
      const away = together(scaleTo(1.1, 1), moveTo(1.3, AREA.width, y + 100 * Math.random() - 50));
      const back = call(() => {
        bat.scale = 0;
        bat.moveTo(x, y);
        if (bat === last) over();
      });
      animate(bat, ['bat1', 'bat2', 'bat3'], 0.3, { wrapMode: 'loop' });
      bat.run(sequence(wait(delay), away, back));
      delay += Math.random() < 0.5 ? 0.1 : 0.2;
    }
  };
}
