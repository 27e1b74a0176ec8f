import { fadeOut, wobble } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { type Act, decoy, display, keepTouches, level, Node, once, right, tap } from '../../level/words.ts';

/** Six petals end on "loves me not"; but there is a seventh, on a word of the prompt. */
export class LevelPell8_10 extends level({
  petal: Node,
  stem: Node,
  stamen: Node,
  lab: Label,
  title_2: Node,
  boy: Node,
}) {
  openTouch() {
    const petals = this.petal.children;
    let left = petals.length;
    const think = (sheLoves: boolean) => {
      this.lab.text = sheLoves ? '爱' : '不爱';
      display(this.boy, sheLoves ? 'boy.glad' : 'boy.sad');
    };
    const pluck: Act = ({ current: petal }) => {
      petal.run(fadeOut(1));
      // Its place belongs to its neighbours from now on.
      petal.depth = -1;
      think(--left % 2 > 0);
    };
    for (const petal of petals) tap(petal, once(pluck));
    decoy(this.stem);
    // Or whoever taps on its face hits the stem behind it.
    keepTouches(this.stamen);
    const [fallen] = this.title_2.children;
    tap(this.title_2, event => {
      if (left) {
        if (!fallen.running()) fallen.run(wobble(0.48, 25, 2));
        return;
      }
      think(true);
      this.title_2.color = '#ff0000';
      right(event, 2);
    });
  }
}
