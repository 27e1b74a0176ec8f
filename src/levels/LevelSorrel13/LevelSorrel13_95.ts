import { repeat, scaleTo, sequence } from '../../engine/actions.ts';
import {
  click,
  drag,
  inTurn,
  isOn,
  level,
  Node,
  nothing,
  right,
  takenOff,
  tap,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Every picture finds its twin, except a hen that wears the beak of a duck. One mistake, and all are back. */
export class LevelSorrel13_95 extends level({ layer: Node, mouseSpr: Node, party: Node }) {
  private chosen: Node[] = [];

  openTouch() {
    const { mouseSpr } = this;
    const tiles = this.layer.children;
    const masked = mouseSpr.parent!;
    tap(
      tiles,
      event => {
        this.choose(event.current);
        // A finger that goes on to another one joins the two.
        const other = !event.touch.isStill && tiles.find(tile => tile.active && isOn(event, tile));
        if (other) this.choose(other);
      },
      { at: 'release' },
    );
    drag(mouseSpr, takenOff, () => vanish(mouseSpr), {
      tap: inTurn(click, () => this.choose(masked)),
      miss: nothing,
    });
  }

  private choose(tile: Node) {
    const { chosen } = this;
    if (chosen.length === 2 || chosen.includes(tile)) return;
    tile.run(repeat(sequence(scaleTo(0.4, 0.9), scaleTo(0.4, 1))));
    chosen.push(tile);
    if (chosen.length === 2) this.compare(chosen[0], chosen[1]);
  }

  private compare(one: Node, other: Node) {
    const isMasked = one.name === 'chicken' && this.mouseSpr.active;
    if (one.name === other.name && !isMasked) {
      one.active = other.active = false;
      this.chosen = [];
      if (this.layer.children.every(tile => !tile.active)) this.isSolved();
    } else {
      wrong(this.node);
      this.after(0.3, () => this.restore());
    }
  }

  private restore() {
    for (const tile of this.layer.children) {
      tile.stop();
      tile.scale = 1;
      tile.active = true;
    }
    this.chosen = [];
  }

  private isSolved() {
    this.party.active = true;
    right(this.node);
  }
}
