import { between, decoy, goTo, level, Node, overlap, pull, right, scaled, tap, wrong } from '../../level/words.ts';

/** Wholly out of the water, and not yet before the prompt. */
const HIGHEST = 80;

/** Who is a mermaid shows only out of the water: one has to lift all three before one may say so. */
export class LevelSorrel5_149 extends level({ girl: Node, mermaid1: Node, mermaid2: Node, ripple: Node }) {
  openTouch() {
    const { girl, mermaid1, mermaid2, ripple } = this;
    const ladies = [girl, mermaid1, mermaid2];
    const isLifted = (lady: Node) => !overlap(scaled(lady.worldBox, 1, 0.22), ripple);
    for (const lady of ladies) pull(lady, { along: 'y', within: between({ yMin: lady.y, yMax: HIGHEST }) });
    decoy(mermaid1, mermaid2, ripple);
    tap(girl, event => {
      if (!ladies.every(isLifted)) return wrong(event);
      goTo(girl, { x: girl.x, y: HIGHEST }, 0.2);
      right(event);
    });
  }
}
