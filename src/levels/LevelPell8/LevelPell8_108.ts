import { decoy, display, level, Node, overlap, progress, right, wield, wiping } from '../../level/words.ts';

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
    const { progress: bar, animal, rubber } = this;
    decoy(animal);
    const wear = wiping(
      bar,
      event => {
        bar.opacity = 0;
        display(animal, 'beaten');
        right(event);
      },
      { step: 10, rest: 20 },
    );
    wield([this.pen, rubber, this.knife, this.axe], event => {
      if (event.current !== rubber || !overlap(rubber, bar)) return;
      // To let go too early still counts, but the bar has become paler, and the monster sees it.
      progress(event);
      display(animal, 'worried');
      wear(event);
    });
  }
}
