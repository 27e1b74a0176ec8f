import { jumpBy, moveBy, turnTo } from '../../engine/actions.ts';
import { samePoint } from '../../engine/geometry.ts';
import { drag, goHome, level, Node, OneFinger, overlap, stayAt, right as won } from '../../level/words.ts';

/** A stone that is laid on the seesaw lifts the cat a little. One that falls from high up counts double. */
export class LevelPell8_64 extends level({
  scales_1: Node,
  scales_2: Node,
  animal: Node,
  leftUp: Node,
  rightUp: Node,
  effective_1: Node,
}) {
  /** Who sits on which end. */
  private riders = new Map<Node, Node>();
  private isMoving = false;

  openTouch() {
    const { animal, leftUp, rightUp } = this;
    const [left, right] = this.scales_2.children;
    const places = [leftUp, rightUp, left, right];
    drag(
      [...animal.children],
      thing => places.find(place => overlap(thing, place)),
      ({ current: thing }, place) => {
        const { position } = thing;
        this.whenStill(() => {
          // It may have been taken away again.
          if (!samePoint(thing.position, position)) return;
          const seat = place === leftUp || place === left ? left : right;
          this.riders.set(thing, seat);
          if (place === seat) return this.weigh(thing);
          this.isMoving = true;
          stayAt(thing, seat, 0.5);
          this.after(0.5, () => this.weigh(thing, 2));
        });
      },
      {
        guard: new OneFinger(),
        miss: ({ current: thing }) => {
          thing.rotation = 0;
          if (this.riders.delete(thing)) this.whenStill(() => this.weigh());
        },
      },
    );
  }

  /** What is dropped while the seesaw moves is weighed afterwards. */
  private whenStill(act: () => void) {
    if (this.isMoving) this.after(0.1, () => this.whenStill(act));
    else act();
  }

  private weigh(dropped?: Node, times = 1) {
    const { riders, animal, scales_2 } = this;
    const weights: Record<string, number> = { animal_1: 3, animal_2: 4, animal_3: 10, animal_4: 25 };
    const [left, right] = scales_2.children.map(seat => {
      const sitting = [...riders.keys()].filter(rider => riders.get(rider) === seat);
      for (const [place, rider] of sitting.entries()) {
        seat.add(rider);
        rider.moveTo((place - (sitting.length - 1) / 2) * 56, 0);
        rider.rotation = 0;
        rider.state.isNotMove = true;
      }
      return sitting.reduce((sum, rider) => sum + weights[rider.name] * (rider === dropped ? times : 1), 0);
    });
    const tilt = right - left;
    const aboard = [...riders.keys()];
    if (dropped?.name === 'animal_4')
      for (const rider of aboard.filter(rider => rider.parent !== dropped.parent)) {
        const isFlung = Math.abs(tilt) >= 25;
        // A little hop tells that a harder blow would do it.
        rider.run(isFlung ? moveBy(0.5, 0, 1000) : jumpBy(0.5, 0, 0, 80));
        if (isFlung) riders.delete(rider);
      }
    if (Math.max(left, right) >= 50 && Math.min(left, right) >= 10) {
      this.after(0.5, () => (this.effective_1.active = true));
      won(this.scales_1, 2);
    }
    this.isMoving = true;
    scales_2.run(turnTo(1, tilt));
    this.after(1, () => {
      this.isMoving = false;
      if (this.gameOver) return;
      for (const rider of aboard) {
        animal.adopt(rider);
        rider.state.isNotMove = false;
        if (riders.has(rider)) continue;
        rider.rotation = 0;
        goHome(rider, 0);
      }
    });
  }
}
