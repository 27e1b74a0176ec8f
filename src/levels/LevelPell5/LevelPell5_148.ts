import { call, hide, moveBy, sequence } from '../../engine/actions.ts';
import { between, boxesMeet, display, goTo, level, Node, pull, right, tap } from '../../level/words.ts';

const LANES = [236, 108, -13];

/** Those that wait for their turn are hidden. */
const next = ({ children }: Node) => children.find(({ active }) => !active);
const shown = ({ children }: Node) => children.filter(({ active }) => active);

/** The snowballs stop the radishes, and one only has to let a radish pass the gate. */
export class LevelPell5_148 extends level({
  role: Node,
  bulletPos: Node,
  flowerParent: Node,
  bulletParent: Node,
  replayBtn: Node,
}) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    pull(this.role, { along: 'y', within: between({ yMin: 0, yMax: 220 }) });
    tap(this.replayBtn, () => {
      this.clear();
      this.begin();
    });
    for (const flower of shown(this.flowerParent)) this.walk(flower);
    this.begin();
  }

  private begin() {
    this.every(2, this.sow);
    this.every(0.5, this.shoot);
    this.every(0.1, this.hit);
  }

  private clear() {
    for (const doing of [this.sow, this.shoot, this.hit]) this.cancel(doing);
    for (const thing of [...shown(this.flowerParent), ...shown(this.bulletParent)]) this.takeAway(thing);
  }

  private takeAway(thing: Node) {
    thing.stop();
    thing.active = false;
  }

  private walk(flower: Node) {
    const pass = call(() => {
      this.clear();
      flower.active = true;
      display(flower, 'passed');
      display(this.role, 'amazed');
      right(flower);
    });
    flower.run(sequence(moveBy(8, -400, 0), pass));
  }

  private sow = () => {
    for (const y of LANES) {
      const flower = next(this.flowerParent);
      if (!flower) return;
      flower.moveTo(193, y);
      flower.active = true;
      this.walk(flower);
    }
  };

  private shoot = () => {
    const bullet = next(this.bulletParent);
    if (!bullet) return;
    goTo(bullet, this.bulletPos, 0);
    bullet.active = true;
    bullet.run(sequence(moveBy(5, 1000, 0), hide()));
  };

  private hit = () => {
    for (const bullet of shown(this.bulletParent)) {
      const flower = shown(this.flowerParent).find(flower => boxesMeet(flower, bullet));
      if (flower) for (const thing of [flower, bullet]) this.takeAway(thing);
    }
  };
}
