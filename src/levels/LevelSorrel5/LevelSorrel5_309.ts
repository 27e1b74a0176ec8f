import {
  animate,
  decoy,
  display,
  fading,
  gripTogether,
  level,
  Node,
  right,
  rub,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** They dance when one leads both, but on a wet floor that ends quickly. */
export class LevelSorrel5_309 extends level({
  couple: Node,
  water: Node,
  waterCheckNode: Node,
  girlCheckNode: Node,
  boyCheckNode: Node,
}) {
  openTouch() {
    const { couple, water, waterCheckNode, girlCheckNode, boyCheckNode } = this;
    const dancers = [girlCheckNode, boyCheckNode];
    const dance = () => {
      for (const dancer of dancers) unlisten(dancer);
      const steps = Array.from({ length: 4 }, () => ['couple2', 'couple1']).flat();
      animate(couple, [...steps, 'couple3'], 2);
      // The fingers that led them have lifted by then.
      this.after(2, () => decoy(...dancers));
    };
    gripTogether(dancers, dance, { letGo: wrong, secret: true });
    const dry = () => {
      water.active = false;
      display(couple, 'couple2');
      right(water);
    };
    rub(waterCheckNode, 10, dry, { counted: fading(water, 18) });
  }
}
