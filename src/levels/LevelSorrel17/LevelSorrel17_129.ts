import { jumpBy, scaleTo, sequence, together, wait } from '../../engine/actions.ts';
import { decoy, display, drag, goHome, level, Node, overlap, right, stayAt } from '../../level/words.ts';

/** The mantis stalks the cicada, and the oriole is behind: at the sight of it the greatest fighter runs. */
export class LevelSorrel17_129 extends level({
  bird: Node,
  boy: Node,
  ground: Node,
  mantis: Node,
  wood: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { bird, boy, ground, mantis, wood, checkNode } = this;
    decoy(boy, ground, wood);
    // On the post before him it frightens him as much.
    const isClose = () => [checkNode, wood].some(place => overlap(bird, place));
    drag([bird, mantis], isClose, () => {
      goHome(mantis, 0);
      right(mantis, 2);
      stayAt(bird, { x: wood.x + 13, y: wood.y + 205 });
      display(mantis, 'fleeing');
      display(boy, 'winner');
      mantis.run(sequence(wait(0.3), together(jumpBy(0.7, 60, 160, 85), scaleTo(0.7, 0.5))));
    });
  }
}
