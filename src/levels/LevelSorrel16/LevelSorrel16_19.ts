import {
  Alarm,
  animate,
  carrying,
  display,
  eachFrame,
  level,
  listen,
  Node,
  OneFinger,
  right,
  settle,
  startOver,
  tap,
  whileHeld,
  wrong,
} from '../../level/words.ts';

/** How far the finish comes towards them, and how far it can be pushed away. */
const [NEAREST, FURTHEST] = [-90, 240];

/** Before a marathon runner has warmed up, a short race is over: so somebody has to hold the finish back. */
export class LevelSorrel16_19 extends level({
  finish: Node,
  man: Node,
  girl: Node,
  runway: Node,
  manEffice: Node,
  girlEffice: Node,
  bt: Node,
}) {
  private isStart = false;
  private isPause = false;
  private isOpenJudge = false;

  openTouch() {
    const { finish, runway } = this;
    settle(finish, runway, this.man, this.girl);
    const patience = new Alarm();
    const push = carrying([finish, runway], { along: 'x', within: ({ x }) => x > finish.x && x <= FURTHEST });
    const hold = () => {
      if (!this.isStart) return;
      this.isPause = true;
      patience.set(2.5, () => this.warmUp());
    };
    const release = () => {
      this.isPause = false;
      patience.stop();
    };
    const isHeld = whileHeld(finish, hold, release);
    const start = () => {
      this.race();
      if (isHeld()) hold();
    };
    tap(this.bt, start, { at: 'start' });
    listen(finish, new OneFinger().only({ move: event => this.isPause && push(event) }));
  }

  private race() {
    const { man, girl, finish, runway, bt } = this;
    this.isStart = true;
    bt.active = false;
    this.run(true);
    const stop = eachFrame(seconds => {
      const step = 80 * seconds;
      const isThere = finish.x - step <= NEAREST;
      if (!this.isPause && !isThere) for (const thing of [finish, runway]) thing.x -= step;
      if (this.isOpenJudge) {
        man.x += 90 * seconds;
        girl.x += 30 * seconds;
        if (man.x < finish.x - finish.width / 2) return;
        this.run(false);
        display(man, 'champion');
        right(this.node);
      } else if (!this.isPause && isThere) {
        stop();
        this.isStart = false;
        this.run(false);
        display(girl, 'first');
        wrong(this.node);
        startOver([finish, runway, man, girl], 0.2, () => (bt.active = true));
      }
    });
  }

  /** From now on he is the faster one, whatever becomes of the finish. */
  private warmUp() {
    this.isOpenJudge = true;
    animate(this.girl, ['tired1', 'tired2'], 0.4, { wrapMode: 'loop' });
  }

  private run(isRunning: boolean) {
    const { man, girl, manEffice, girlEffice } = this;
    for (const dust of [manEffice, girlEffice]) {
      dust.active = isRunning;
      animate(dust, ['dust1', 'dust2'], 0.2, { wrapMode: 'loop' });
    }
    display(man, 'man');
    display(girl, 'girl');
    if (!isRunning) return;
    animate(man, ['man1', 'man2'], 0.3, { wrapMode: 'loop' });
    animate(girl, ['girl1', 'girl2'], 0.2, { wrapMode: 'loop' });
  }
}
