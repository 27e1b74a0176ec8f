import { decoy, display, level, Node, overlap, right, wield, wiping } from '../../level/words.ts';

/** No weapon helps against so much life; but a line on the screen can be rubbed out. */
export class LevelPell8_108 extends level({
  progress: Node,
  animal: Node,
  pen: Node,
  rubber: Node,
  knife: Node,
  axe: Node,
}) {
  openTouch() {
    const { progress, animal, rubber } = this;
    decoy(animal);
    const wear = wiping(
      progress,
      event => {
        progress.opacity = 0;
        display(animal, 'beaten');
        right(event);
      },
      { step: 10, rest: 20 },
    );
    wield([this.pen, rubber, this.knife, this.axe], event => {
      if (event.current === rubber && overlap(rubber, progress)) wear(event);
    });
  }
}
