import { moveBy, sequence, turnTo } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import { display, drag, level, Node, OneFinger, right, tap, touching, wrong } from '../../level/words.ts';

/** Who leaves on the right comes back on the left, and there is no mud on that side of the grass. */
export class LevelSorrel17_343 extends level({ cow1: Node, cow2: Node, grass: Node, shit: Node }) {
  openTouch() {
    const { cow1, cow2, grass, shit } = this;
    // Nor can the grass be pulled to the cow.
    tap([grass, shit], wrong, { at: 'release' });

    /** Neither steps into the mud, nor past the grass. */
    const mayStand = (x: number) => x >= shit.x + cow1.width / 2 && x - AREA.width <= grass.x - cow2.width / 2;
    const graze = () => {
      cow1.active = false;
      display(cow2, 'grazing');
      cow2.scaleX = -1;
      cow2.run(moveBy(0.1, 20, 0));
      right(grass);
    };
    // Led towards the mud, she won't.
    const start = cow1.x;
    const refuse = sequence(turnTo(0.08, -7), turnTo(0.12, 7), turnTo(0.12, -7), turnTo(0.08, 0));
    const guard = new OneFinger();
    const lead = (cow: Node, other: Node, away: number) =>
      drag(cow, touching(cow2, grass), graze, {
        along: 'x',
        within: ({ x }) => mayStand(cow === cow1 ? x : x + AREA.width),
        moved: () => {
          other.x = cow.x + away;
        },
        guard,
        back: 'never',
        miss: () => cow1.x < start && cow1.run(refuse),
      });
    lead(cow1, cow2, -AREA.width);
    lead(cow2, cow1, AREA.width);
  }
}
