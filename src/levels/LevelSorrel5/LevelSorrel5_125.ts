import { fadeOut } from '../../engine/actions.ts';
import { click, decoy, display, dragDecoy, level, Node, pan, right, scrub, zoom } from '../../level/words.ts';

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
    const { girl, leg } = this;
    pan(this.mainLayer);
    decoy(girl);
    zoom(girl, { least: 0.4 });
    dragDecoy(this.chopsticks, this.water, this.pen);
    scrub(this.rubber, leg, 10, () => {
      click();
      right(this.node);
      leg.run(fadeOut(0.2));
      display(girl, 'glad');
    });
  }
}
