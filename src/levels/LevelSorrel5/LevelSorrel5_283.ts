import { display, fading, level, Node, right, rub, spread, swipe } from '../../level/words.ts';

/** Not the curtain keeps him from the stage, but the mud on his shoes. */
export class LevelSorrel5_283 extends level({
  people: Node,
  curtain: Node,
  shoesCheckNode: Node,
  smudge: Node,
}) {
  openTouch() {
    const { people, curtain, shoesCheckNode, smudge } = this;
    let isChange = false;
    const shine = () => {
      smudge.active = false;
      display(people, 'glad');
      display(curtain, 'curtain3');
      right(shoesCheckNode);
    };
    rub(shoesCheckNode, 10, shine, { counted: fading(smudge, 20) });
    swipe(curtain, 'up', () => isChange || display(curtain, 'curtain2'));
    const open = () => {
      isChange = true;
      display(curtain, 'curtain3');
    };
    spread(curtain, open);
    swipe(curtain, ['left', 'right'], open);
  }
}
