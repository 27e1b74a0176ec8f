import { moveTo, sequence } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  type Act,
  display,
  goHome,
  halfRight,
  level,
  Node,
  nothing,
  press,
  puzzled,
  right,
  settle,
  solved,
  swipe,
  tap,
  wrong,
} from '../../level/words.ts';

/** Pixels a second. */
const PACE = 300;

/** The arrow sends her straight through the mud, until somebody turns it aside. */
export class LevelPell12_140 extends level({
  girl: Node,
  face: Node,
  feces: Node,
  collider: Node,
  line_1: Node,
  line_2: Node,
  line_3: Node,
  points_1: Node,
  points_2: Node,
  points_3: Node,
}) {
  private isWalking = false;

  openTouch() {
    const { girl, collider } = this;
    const arrive = () => {
      display(girl, 'glad');
      right(girl, 1.5);
    };
    const ways = {
      down: { angle: 0, line: this.line_1, points: this.points_1, arrived: () => this.getMuddy() },
      left: { angle: 90, line: this.line_2, points: this.points_2, arrived: arrive },
      right: { angle: -90, line: this.line_3, points: this.points_3, arrived: arrive },
    };
    const sides = ['down', 'left', 'right'] as const;
    let way = ways.down;
    const point = (side: (typeof sides)[number]) => () => {
      if (this.isWalking) return;
      way = ways[side];
      collider.rotation = way.angle;
    };
    // Along the rim of the dial one gets less far than straight across.
    for (const side of sides) swipe(collider, side, point(side), { distance: 30, tap: nothing });
    // Most players tap an arrow to turn it.
    const turnOn: Act = event => {
      const next = sides.findIndex(side => ways[side] === way) + 1;
      point(sides[next % sides.length])();
      halfRight(event);
    };
    tap(collider, turnOn, { at: 'end', still: true });
    settle(girl);
    const walk = () => {
      if (this.isWalking) return;
      this.isWalking = true;
      if (way.arrived === arrive) solved();
      way.line.active = true;
      this.after(this.follow(way.points.children), way.arrived);
    };
    press(girl, walk);
    // Led by the hand, she turns the arrow herself.
    for (const side of ['left', 'right'] as const)
      swipe(girl, side, point(side), { at: 'move', distance: 60, tap: nothing });
    // Nobody clears it away with bare hands.
    press(this.feces, wrong);
  }

  /** In straight legs from point to point; tells how many seconds that takes. */
  private follow(points: Node[]) {
    const { girl } = this;
    const legs = points.map((point, index) => distance(points[index - 1] ?? girl, point) / PACE);
    girl.run(sequence(...points.map(({ x, y }, index) => moveTo(legs[index], x, y))));
    return legs.reduce((sum, seconds) => sum + seconds, 0);
  }

  private getMuddy() {
    const { girl, face, line_1 } = this;
    face.active = true;
    this.after(0.5, () => {
      goHome(girl, 0);
      face.active = false;
      line_1.active = false;
      puzzled(girl);
      this.isWalking = false;
    });
  }
}
