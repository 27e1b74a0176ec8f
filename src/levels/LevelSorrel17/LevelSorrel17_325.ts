import {
  animate,
  between,
  display,
  eachFrame,
  goHome,
  level,
  Node,
  nothing,
  right,
  settle,
  startOver,
  tap,
  undisturbed,
  wield,
  wrong,
} from '../../level/words.ts';

/** Where a runner's middle is when its nose touches the finish. */
const WIN_X = 198;

/** Ducks run faster than a tortoise; but nobody has said that it must not be pushed. */
export class LevelSorrel17_325 extends level({ bt: Node, duck1: Node, duck2: Node, tortoise: Node }) {
  private isRunning = false;

  openTouch() {
    const { bt, duck1, duck2, tortoise } = this;
    settle(duck1, duck2, tortoise);
    tap(
      bt,
      undisturbed((_, over) => this.race(over)),
    );
    const onTrack = between({ xMin: tortoise.x, xMax: WIN_X });
    // Before the race it gives way a little, so that one feels that it can be pushed.
    const atStart = between({ xMin: tortoise.x, xMax: tortoise.x + 50 });
    wield(tortoise, nothing, {
      along: 'x',
      within: (place, node) => (this.isRunning ? onTrack : atStart)(place, node),
      back: 'never',
      miss: () => this.isRunning || this.gameOver || goHome(tortoise, 0.2),
    });
  }

  private race(over: () => void) {
    const { duck1, duck2, tortoise } = this;
    const runners = [duck1, duck2, tortoise];
    this.isRunning = true;
    animate(tortoise, ['tortoise2', 'tortoise1'], 2 / 3, { wrapMode: 'loop' });
    const stop = eachFrame(seconds => {
      duck1.x += 250 * seconds;
      duck2.x += 250 * seconds;
      tortoise.x += 100 * seconds;
      const winner = runners.find(({ x }) => x >= WIN_X);
      if (!winner) return;
      stop();
      this.isRunning = false;
      display(tortoise, winner === tortoise ? 'champion' : 'tortoise1');
      if (winner === tortoise) {
        for (const duck of [duck1, duck2]) display(duck, 'beaten');
        return right(this.node);
      }
      wrong(this.node);
      startOver(runners, 0.2, over);
    });
  }
}
