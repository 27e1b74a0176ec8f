import {
  burst,
  decoy,
  display,
  level,
  loose,
  Node,
  nothing,
  press,
  right,
  rub,
  tap,
  wrong,
} from '../../level/words.ts';

/** Dad wants to go to work again. The children's drawing tells where he is ticklish. */
export class LevelSorrel5_214 extends level({
  man: Node,
  manCheckNode: Node,
  girl: Node,
  boy: Node,
  table: Node,
  tablecloth: Node,
}) {
  openTouch() {
    const { man, manCheckNode, girl, boy } = this;
    decoy(this.table);
    // He holds on to his briefcase, and goes even when the children pull at him.
    press([man, girl, boy], wrong);
    loose(this.tablecloth, { fingers: 2 });
    const giggle = (times: number) => display(man, times ? 'giggling' : 'man1');
    const laugh = () => {
      display(man, 'man2');
      display(girl, 'girlGlad');
      display(boy, 'boyGlad');
      right(man);
    };
    tap(manCheckNode, burst(5, laugh, { counted: giggle }));
    rub(manCheckNode, 8, laugh, { counted: giggle, tap: nothing });
  }
}
