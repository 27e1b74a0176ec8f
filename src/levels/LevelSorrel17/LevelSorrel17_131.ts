import {
  animate,
  display,
  drag,
  dragDecoy,
  goHome,
  goTo,
  level,
  Node,
  onto,
  overlap,
  right,
  scaled,
  tapDecoy,
} from '../../level/words.ts';

/** A woodpecker with a worm has no eyes for the hazelnut. */
export class LevelSorrel17_131 extends level({
  wood: Node,
  bird: Node,
  worm: Node,
  nut: Node,
  squirrel: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { wood, bird, worm, nut, squirrel, checkNode } = this;
    tapDecoy(wood);
    dragDecoy(nut);
    const feast = () => {
      right(checkNode, 2.2);
      worm.active = false;
      animate(bird, ['bird2', 'bird3'], 1.4);
      this.after(0.5, () => goTo(nut, { x: squirrel.x - 28, y: squirrel.y - 56 }, 0.6));
      this.after(0.8, () => display(squirrel, 'happy'));
      this.after(1.1, () => display(nut, 'held'));
    };
    drag(worm, onto(checkNode), feast);
    // Or he comes for it himself, and not only with his tail.
    drag(
      bird,
      () => overlap(scaled(bird.worldBox, 0.4), worm),
      () => {
        goHome(bird);
        feast();
      },
    );
  }
}
