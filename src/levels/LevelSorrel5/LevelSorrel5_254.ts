import { mirror, moveTo, scaleTo, sequence, together, wait } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { AREA } from '../../engine/scenes.ts';
import { display, drag, isOut, knock, level, Node, once, press, right, vanish, wrong } from '../../level/words.ts';

/** No lion wears a price on his mane. Without it a kitten sits there, and not for long. */
export class LevelSorrel5_254 extends level({
  girls: Node,
  man: Node,
  hair: Node,
  photo: Node,
  bubble1: Node,
  bubble2: Node,
  bagCheckNode: Node,
}) {
  openTouch() {
    const { man, hair, photo } = this;
    press([man, this.girls], wrong);
    const unmask = once(() => this.runAway());
    const face = hair.position;
    drag(hair, () => distance(hair, face) > 80, unmask, { moved: event => isOut(hair) && unmask(event) });
    knock(this.bagCheckNode, 5, () => photo.run(together(scaleTo(0.5, 1), moveTo(0.5, photo.x, -240))));
  }

  private runAway() {
    const { man } = this;
    vanish(this.hair);
    this.bubble1.active = this.bubble2.active = false;
    display(this.girls, 'relieved');
    display(man, 'caught');
    man.run(sequence(wait(0.3), mirror(), moveTo(0.4, (AREA.width + man.width) / 2, man.y)));
    right(this.node, 1.8);
  }
}
