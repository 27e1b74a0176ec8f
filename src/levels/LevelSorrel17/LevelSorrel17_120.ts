import { call, moveBy, moveTo, sequence, together, turnBy } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  boxesMeet,
  display,
  eachFrame,
  level,
  listen,
  Node,
  right,
  settle,
  startOver,
  undisturbed,
  whileHeld,
  wrong,
} from '../../level/words.ts';

/** Seconds in which the boulder passes, and in which he would slide all his way. */
const ALL_DT = 2;

/** He can't brake. Unless somebody holds him, he slides right before a boulder. */
export class LevelSorrel17_120 extends level({ man: Node, boyNode: Node, snowball: Node, circleNode: Node }) {
  private isStop = false;
  private isRun = false;
  private isFail = false;

  openTouch() {
    const { man, snowball } = this;
    settle(man, snowball);
    const brake = () => {
      this.isStop = true;
      man.stop();
    };
    const letGo = () => {
      this.isStop = false;
      this.slide();
    };
    const roll = undisturbed((event, over) =>
      this.roll(() => {
        over();
        // Who holds him need not let go for the next one; but who came too late has time to.
        this.after(1, () => this.isStop && roll(event));
      }),
    );
    // The same finger sets off the boulder.
    whileHeld(man, brake, letGo, { shared: true });
    listen(this.node, { start: roll });
  }

  private roll(over: () => void) {
    const { snowball } = this;
    this.isRun = true;
    const watch = eachFrame(() => this.lookOut());
    const passed = call(() => {
      watch();
      this.judge(over);
    });
    const way = sequence(moveTo(1, -77, 50), moveTo(1, -281, -74));
    snowball.run(sequence(together(turnBy(ALL_DT, -3600), way), passed));
    if (!this.isStop) this.slide();
  }

  private slide() {
    const { man } = this;
    if (!this.isRun || this.isFail || this.gameOver) return;
    const end = { x: -178.5, y: -112.3 };
    const speed = distance(man.state.startPos!, end) / ALL_DT;
    this.after(0.1, () => {
      if (this.isRun && !this.isStop && !this.isFail) man.run(moveTo(distance(man, end) / speed, end.x, end.y));
    });
  }

  private lookOut() {
    const { man } = this;
    if (this.isFail || !boxesMeet(this.circleNode, this.boyNode)) return;
    this.isFail = true;
    man.stop();
    display(man, 'man2');
  }

  private judge(over: () => void) {
    const { man, snowball } = this;
    this.lookOut();
    this.isRun = false;
    if (!this.isFail) {
      right(this.node);
      display(man, 'safe');
      snowball.run(moveBy(0.5, -140, -85));
      return;
    }
    wrong(this.node);
    startOver([snowball, man], 0.2, () => {
      this.isFail = false;
      display(man, 'man1');
      over();
    });
  }
}
