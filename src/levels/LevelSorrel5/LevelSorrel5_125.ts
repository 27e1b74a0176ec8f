import { fadeOut } from '../../engine/actions.ts';
import {
  between,
  click,
  decoy,
  display,
  dragDecoy,
  fading,
  level,
  Node,
  pan,
  right,
  scrub,
  zoom,
} from '../../level/words.ts';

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
    decoy(girl);
    // One finger on her moves the room, two make her smaller.
    pan(this.mainLayer, { fingers: 1, within: between({ xMin: -360, xMax: 0 }) });
    zoom(girl, { least: 0.4, shared: true });
    dragDecoy(this.chopsticks, this.water, this.pen);
    const clean = () => {
      click();
      right(this.node);
      leg.run(fadeOut(0.2));
      display(girl, 'glad');
    };
    scrub(this.rubber, leg, 10, clean, { counted: fading(leg, 20) });
  }
}
