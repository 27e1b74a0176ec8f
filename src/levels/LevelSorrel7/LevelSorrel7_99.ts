import {
  click,
  display,
  drag,
  goTo,
  inTurn,
  level,
  Node,
  onto,
  press,
  progress,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Grandfather would like a hug. Whoever is frightened runs to him, so his grandson has to play the ghost. */
export class LevelSorrel7_99 extends level({
  man2: Node,
  chair: Node,
  fire: Node,
  girl: Node,
  man1: Node,
  pumpkin: Node,
  headCheckNode_1: Node,
  headCheckNode_2: Node,
}) {
  openTouch() {
    const { man1, man2, chair, fire, girl, pumpkin, headCheckNode_1, headCheckNode_2 } = this;
    press([chair, man1, girl], wrong);
    let pumpkinType: 'none' | 'checknode1' | 'checknode2' = 'none';
    const putOn = (type: typeof pumpkinType) => {
      pumpkinType = type;
      display(pumpkin, 'pumpkin1');
      fire.active = type === 'checknode1';
      display(girl, fire.active ? 'scared' : 'girl1');
    };
    const light = (event: TouchEvent) => {
      display(pumpkin, 'pumpkin2');
      // On the floor one sees for a moment that it is a lamp.
      if (pumpkinType === 'none') {
        this.after(0.8, () => pumpkinType === 'none' && display(pumpkin, 'pumpkin1'));
        progress(event);
      }
      if (pumpkinType !== 'checknode2') return wrong(event);
      display(girl, 'girl2');
      display(chair, 'chairWithBook');
      display(man1, 'hugging');
      goTo(girl, { x: -60, y: -180 }, 0.2);
      right(girl, 1.8);
    };
    // Whoever wears it can do the frightening himself.
    press(man2, event => (pumpkinType === 'checknode2' ? light(event) : wrong(event)));
    drag(
      pumpkin,
      onto(headCheckNode_2, headCheckNode_1),
      (event, head) => {
        goTo(pumpkin, head, 0);
        putOn(head === headCheckNode_2 ? 'checknode2' : 'checknode1');
        // Grandfather won't wear it, and says so.
        if (fire.active) wrong(event);
      },
      {
        tap: inTurn(click, light),
        miss: inTurn(() => putOn('none'), click, wrong),
      },
    );
  }
}
