import { between, decoy, display, goTo, level, Node, nothing, right, wield } from '../../level/words.ts';

/** Nobody has ever seen how long the duck's neck is. */
export class LevelSorrel17_84 extends level({
  chicken: Node,
  dinosaur: Node,
  duck: Node,
  rabbit: Node,
  head: Node,
  grip: Node,
}) {
  openTouch() {
    const { chicken, dinosaur, duck, rabbit, head, grip } = this;
    decoy(chicken, dinosaur, rabbit);
    const stretch = () => {
      if (head.y < -40) return;
      right(duck);
      goTo(head, { x: head.x, y: 1 });
      display(head, 'proud');
      display(dinosaur, 'outdone');
      display(rabbit, 'amazed');
    };
    wield(head, stretch, {
      by: grip,
      along: 'y',
      within: between({ yMin: -89, yMax: 1 }),
      back: 'never',
      miss: nothing,
    });
  }
}
