import { fadeOut } from '../../engine/actions.ts';
import { click, decoy, dragDecoy, level, Node, pan, right, scrub, zoom } from '../../level/words/write.ts';

/** Somebody has scribbled on her plaster leg. What removes pencil lies further along the room. */
export class LevelSorrel5_125 extends level({
  mainLayer: Node,
  girl: Node,
  leg: Node,
  chopsticks: Node,
  pen: Node,
  water: Node,
  rubber: Node,
}) {
  openTouch() {
    pan(this.mainLayer);
    decoy(this.girl);
    zoom(this.girl, { least: 0.4 });
    dragDecoy(this.chopsticks, this.water, this.pen);
    scrub(this.rubber, this.leg, 10, () => {
      click();
      right(this.node);
      this.leg.run(fadeOut(0.2));
    });
  }
}
