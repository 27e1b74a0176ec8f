import { easeInOut, moveTo } from '../../engine/actions.ts';
import { display, level, Node, right, tap, went, wrong } from '../../level/words.ts';

/** It neither opens by a tap nor swings: either door slides, into the wall or behind the other one. */
export class LevelSorrel14_19 extends level({ wardrobe1: Node, wardrobe2: Node, inside: Node, child: Node }) {
  openTouch() {
    const { wardrobe1, wardrobe2, inside, child } = this;
    tap(
      [wardrobe1, wardrobe2],
      event => {
        const { current: door } = event;
        const way = went(event, 'right');
        if (Math.abs(way) < 40) return wrong(event);
        inside.x = door.parent!.x;
        door.run(moveTo(0.8, Math.sign(way) * door.width, 0, easeInOut));
        this.after(0.5, () => display(child, 'amazed'));
        right(door === wardrobe1 ? wardrobe2 : wardrobe1, 2.2);
      },
      { at: 'release' },
    );
  }
}
