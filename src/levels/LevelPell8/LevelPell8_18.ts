import { decoy, drag, goTo, level, Node, nothing, overlap, right, wrong } from '../../level/words/pell.ts';

/** The wolf hides behind the flock, and comes out for a sheep that stands alone on one side. */
export class LevelPell8_18 extends level({
  sheeps: Node,
  wolf: Node,
  grass: Node,
  grass_2: Node,
  leftCollider: Node,
  rightCollider: Node,
}) {
  openTouch() {
    const flock = this.sheeps.children;
    const alone = (side: Node) => {
      const [sheep, ...others] = flock.filter(sheep => overlap(sheep, side));
      return others.length ? undefined : sheep;
    };
    decoy(this.grass, this.grass_2);
    for (const sheep of flock.slice(0, 3))
      drag(
        sheep,
        () => alone(this.rightCollider) ?? alone(this.leftCollider),
        (event, prey) => {
          goTo(this.wolf, prey, 1);
          right(event, 2.55);
        },
        { tap: wrong, back: 'never', miss: nothing },
      );
  }
}
