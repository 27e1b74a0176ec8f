import {
  boxesMeet,
  display,
  drag,
  eachFrame,
  goHome,
  goTo,
  inSight,
  level,
  Node,
  onto,
  press,
  pull,
  right,
  settle,
  whileHeld,
  wrong,
} from '../../level/words.ts';

const LEFT = -1;
const RIGHT = 1;

/** In pixels a second. */
const WALK = 180;
const FALL = 360;

/** She may walk as far as she likes: no way leads to the ring. But the ring can come to her. */
export class LevelPell5_159 extends level({
  role: Node,
  girlCollider: Node,
  ring: Node,
  leftBtn: Node,
  rightBtn: Node,
  floors: Node,
  loosePlank: Node,
  loseCollider: Node,
}) {
  private isMoving = false;
  private way = LEFT;

  openTouch() {
    const { role, ring } = this;
    settle(role);
    this.walkWith(this.leftBtn, LEFT);
    this.walkWith(this.rightBtn, RIGHT);
    pull(this.loosePlank, { along: 'x', ...inSight });
    press(role, wrong);
    drag(ring, onto(role), () => {
      goTo(ring, { x: role.x, y: role.y + 109 });
      this.after(0.2, () => display(ring, 'ringHeld'));
      display(role, 'glad');
      right(ring);
    });
    eachFrame(seconds => this.step(seconds));
  }

  /** Of two buttons, the one that is held first leads. */
  private walkWith(button: Node, way: number) {
    const walk = () => {
      if (!this.isMoving) this.way = way;
      this.isMoving = true;
    };
    const stop = () => {
      if (this.way === way) this.isMoving = false;
    };
    whileHeld(button, walk, stop);
  }

  private step(seconds: number) {
    const { role, way } = this;
    if (boxesMeet(role.worldBox, this.loseCollider)) {
      wrong(this.node);
      goHome(role, 0);
    } else if (!this.floors.children.some(plank => boxesMeet(this.girlCollider, plank))) role.y -= FALL * seconds;
    else if (this.isMoving) {
      role.scaleX = -way;
      role.x += way * WALK * seconds;
    }
  }
}
