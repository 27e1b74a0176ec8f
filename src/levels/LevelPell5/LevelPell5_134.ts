import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Who works hardest? Whoever has such dark rings under his eyes. */
export class LevelPell5_134 extends level({ animal: Node }) {
  openTouch() {
    const others = [...this.animal.children];
    const panda = others.pop()!;
    decoy(...others);
    tap(panda, event => {
      display(panda, 'honoured');
      right(event, 1.55);
    });
  }
}
