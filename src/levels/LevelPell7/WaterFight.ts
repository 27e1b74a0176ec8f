import { centre } from '../../engine/geometry.ts';
import { type Act, animate, display, level, lost, Node, right, solved, tap, undisturbed } from '../../level/words.ts';

/** So long the water is seen to leave the barrels, and so long it splashes. */
const [SQUIRT, SPLASH] = [0.2, 0.4];

/**
 * Two toy tanks squirt at each other, the enemy's and a smaller one. There is a single shot, and whoever gets wet has
 * lost: before it one has to find the trick of the level, which sets the `condition`.
 */
export class WaterFight extends level({
  tankMax: Node,
  tankMin: Node,
  fireMax: Node,
  fireMin: Node,
  btn: Node,
  explode: Node,
}) {
  protected condition = false;
  /** The button works. */
  protected canBtn = true;

  openTouch() {
    const shoot = undisturbed((event, over) => {
      this.hasMoreOpportunitiesPlay = false;
      if (this.condition) solved();
      this.fire(() => {
        if (this.condition) right(event, 2);
        else lost(event);
        over();
      });
    });
    const push: Act = event => this.canBtn && shoot(event);
    tap(this.btn, push);
  }

  /** Whom the shot drenches. */
  protected get loser() {
    return this.tankMin;
  }

  private fire(settled: () => void) {
    const { fireMax, fireMin, explode, loser } = this;
    const show = (seen: boolean, ...things: Node[]) => {
      for (const thing of things) thing.active = seen;
    };
    explode.position = this.node.localPoint(centre(loser.worldBox));
    show(true, fireMax, fireMin, explode);
    animate(explode, ['explode1', 'explode2'], SPLASH);
    this.after(SQUIRT, () => show(false, fireMax, fireMin));
    this.after(SPLASH, () => {
      show(false, explode);
      display(loser, loser === this.tankMax ? 'tank2' : 'mine2');
      settled();
    });
  }
}
