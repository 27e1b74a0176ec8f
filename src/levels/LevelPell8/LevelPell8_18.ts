import {
  between,
  decoy,
  drag,
  goTo,
  level,
  Node,
  overlap,
  placeOf,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Where the wolf that comes for a sheep still stands in the picture. */
const inMeadow = between({ xMin: -185, xMax: 185, yMin: -60, yMax: 250 });

/** The wolf hides behind the flock, and comes out for a sheep that stands alone on one side. */
export class LevelPell8_18 extends level({
  sheeps: Node,
  wolf: Node,
  bigSheep: Node,
  grass: Node,
  grass_2: Node,
  leftCollider: Node,
  rightCollider: Node,
}) {
  openTouch() {
    const flock = this.sheeps.children;
    const aloneOn = (side: Node) => {
      const isThere = (sheep: Node) => overlap(sheep, side);
      const hasCompany = (sheep: Node) =>
        flock.some(other => other !== sheep && (isThere(other) || overlap(other, sheep)));
      return flock.find(sheep => isThere(sheep) && !hasCompany(sheep));
    };
    const prey = () => aloneOn(this.rightCollider) ?? aloneOn(this.leftCollider);
    const lure = (event: TouchEvent, sheep: Node) => {
      // He comes from the middle, in front of everybody's eyes, and looks at it.
      const { x, y } = placeOf(sheep);
      const side = Math.sign(x);
      this.wolf.scaleX = -side;
      // On the right it turns its head towards him.
      const distance = side > 0 ? 175 : 140;
      goTo(this.wolf, { x: x - side * distance, y: Math.min(y + 30, -232) }, 1);
      // The others make room, so that none of them hides his face.
      const others = flock.filter(other => other !== sheep).sort((a, b) => side * (b.x - a.x));
      for (const [index, other] of others.entries()) goTo(other, { x: -side * (100 + 90 * index), y: other.y }, 0.6);
      right(event, 2.55);
    };
    decoy(this.grass, this.grass_2, this.wolf, this.bigSheep);
    drag(flock.slice(0, 3), prey, lure, {
      back: 'never',
      within: inMeadow,
      miss: event => event.touch.isTap && wrong(event),
    });
  }
}
