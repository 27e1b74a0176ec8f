import { moveTo } from '../../engine/actions.ts';
import {
  animate,
  between,
  display,
  eachFrame,
  level,
  loose,
  Node,
  overlap,
  right,
  tap,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** Nothing stops the balloon on its way to the hedgehog, except the word for it. */
export class LevelSorrel13_56 extends level({ sky: Node, targetTitle: Node, balloon: Node, obstacles: Node }) {
  private isBurst = false;

  openTouch() {
    const { sky, targetTitle, balloon, obstacles } = this;
    const { y } = obstacles;
    loose(obstacles, { along: 'y', within: between({ yMin: y - 100, yMax: y }) });
    tapDecoy(balloon);
    const pause = () => {
      const isInSight = balloon.y > -(sky.height + balloon.height) / 2;
      if (this.isBurst || !isInSight) return;
      targetTitle.color = '#f2604a';
      balloon.stop();
      // Whoever is quick sees all of it, too.
      balloon.run(moveTo(0.3, 0, Math.max(balloon.y, (balloon.height - sky.height) / 2 + 12)));
      display(balloon, 'paused');
      right(balloon);
    };
    tap(targetTitle, pause, { still: true });
    this.rise(y);
    eachFrame(() => !this.isBurst && overlap(balloon, obstacles) && this.burst(y));
  }

  private rise(height: number) {
    const { sky, balloon } = this;
    balloon.moveTo(0, -sky.height / 2 - balloon.height);
    balloon.run(moveTo(6, 0, height));
  }

  private burst(height: number) {
    const { balloon } = this;
    this.isBurst = true;
    balloon.stop();
    animate(balloon, ['explosion_1', 'explosion_2'], 0.2, { repeatCount: 3 });
    wrong(balloon);
    this.after(0.6, () => {
      this.isBurst = false;
      display(balloon, 'balloon');
      this.rise(height);
    });
  }
}
