import { fadeOut } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  nothing,
  onto,
  right,
  tapDecoy,
  wield,
} from '../../level/words.ts';

/** The clock is empty and the crackers are chillies. Nothing is as loud as her own snore, over the loudspeaker. */
export class LevelSorrel5_37 extends level({
  cat: Node,
  clock: Node,
  effects: Node,
  firecrackers: Node,
  microphone: Node,
  quilt: Node,
  girl: Node,
  girlCheckNode: Node,
}) {
  openTouch() {
    const { cat, effects, microphone, quilt, girl, girlCheckNode } = this;
    tapDecoy(girl, cat);
    wield(quilt, nothing, { back: 'never' });
    dragDecoy(this.clock, this.firecrackers);
    drag(microphone, onto(girl), () => {
      goTo(microphone, girlCheckNode);
      effects.active = true;
      right(girl, 2.5);
      this.after(1, () => {
        display(girl, 'girl2');
        display(microphone, 'held');
        display(cat, 'relieved');
        quilt.run(fadeOut(0.2));
      });
    });
  }
}
