import { fadeOut, overshoot, scaleTo } from '../../engine/actions.ts';
import { display, drag, dragDecoy, goTo, level, Node, nothing, onto, right } from '../../level/words.ts';

/** A werewolf needs a full moon: the yolk of a fried egg is round and yellow enough. */
export class LevelSorrel17_115 extends level({
  egg: Node,
  hen: Node,
  needle: Node,
  pan: Node,
  wolf: Node,
  protein: Node,
  yolk: Node,
  checkNode: Node,
  layer: Node,
}) {
  openTouch() {
    const { egg, pan, wolf, protein, yolk, checkNode } = this;
    dragDecoy(this.hen, this.needle);
    drag(egg, onto(pan), () => {
      egg.active = false;
      protein.active = yolk.active = true;
    });
    drag(
      yolk,
      onto(checkNode),
      () => {
        goTo(yolk, { x: 100, y: 175 });
        yolk.run(scaleTo(0.4, 1.9, 1.9, overshoot));
        this.layer.run(fadeOut(0.4));
        display(wolf, 'wolf2');
        right(wolf);
      },
      { miss: nothing },
    );
  }
}
