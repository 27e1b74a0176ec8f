import { moveTo, sequence, wait, wobble } from '../../engine/actions.ts';
import {
  between,
  decoy,
  display,
  drag,
  inTurn,
  lastOf,
  level,
  Node,
  onto,
  pan,
  right,
  vanish,
} from '../../level/words.ts';

/** Nobody has an eye for the man on the bench, until the smell of three hot sweet potatoes spreads from there. */
export class LevelSorrel5_221 extends level({
  mainLayer: Node,
  couple: Node,
  farts: [Node],
  man: Node,
  potatoes: [Node],
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { mainLayer, couple, farts, man, potatoes } = this;
    decoy(couple, man);
    pan(mainLayer, { within: between({ xMin: 0, xMax: 340 }) });
    const smell = () => {
      const cloud = farts.find(fart => !fart.active)!;
      cloud.active = true;
      display(man, 'man2');
      if (cloud === farts[1]) display(couple, 'couple2');
      // He looks happy already, but the others would like to go to him, too.
      for (const potato of potatoes) potato.run(sequence(wait(0.5), wobble(0.6, 12, 2)));
    };
    const share = () => {
      mainLayer.run(moveTo(0.5, 0, 0));
      couple.run(moveTo(0.5, couple.x - 40, couple.y));
      display(man, 'man3');
      display(couple, 'couple3');
      right(this.node, 2);
    };
    drag(
      potatoes,
      onto(man),
      inTurn(({ current }) => vanish(current), smell, lastOf(3, share)),
    );
  }
}
