import { call, easeIn, moveBy, moveTo, sequence, together, turnBy } from '../../engine/actions.ts';
import { decoy, display, drag, dragDecoy, level, Node, right, solved } from '../../level/words.ts';

/** At the race of the tortoises, one of them only wears a shell. Whoever lifts him high and lets go will see. */
export class LevelPell8_111 extends level({
  tree: Node,
  bucket: Node,
  stone: Node,
  shell_2: Node,
  lizard: Node,
  shell_1: Node,
}) {
  openTouch() {
    const { bucket, stone, lizard, shell_1, shell_2 } = this;
    const runner = lizard.parent!;
    const { x, y } = runner;
    const unmask = call(() => {
      display(lizard, 'lizard_caught');
      shell_1.run(together(moveBy(0.2, 50, -80), turnBy(0.2, 25)));
      shell_2.run(together(moveBy(0.2, -20, 18), turnBy(0.2, -170)));
      right(runner, 1.5);
    });
    decoy(this.tree);
    dragDecoy(bucket, stone);
    drag(
      runner,
      () => runner.y - y > 120,
      () => {
        solved();
        runner.run(sequence(moveTo(0.4, x, y, easeIn), unmask));
      },
    );
  }
}
