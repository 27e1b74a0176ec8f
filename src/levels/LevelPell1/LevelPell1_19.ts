import { call, scaleTo, sequence } from '../../engine/actions.ts';
import {
  click,
  display,
  drag,
  goTo,
  inTurn,
  level,
  Node,
  OneFinger,
  overlap,
  right,
  showFor,
} from '../../level/words.ts';

/** Four brothers, five cakes: the one who bought them has none. She is only a word of the prompt. */
export class LevelPell1_19 extends level({ boys: [Node], mom: Node, mother: Node, missing: Node, cakeParent: Node }) {
  openTouch() {
    const { boys, mom, mother, missing } = this;
    const cakes = this.cakeParent.children;
    const cakeOf = (person: Node) => cakes.find(cake => overlap(cake, person));
    // When the boys have all five, one of them wonders.
    const isWithBoy = (cake: Node) => boys.some(boy => overlap(cake, boy));
    const wonder = () => cakes.every(isWithBoy) && showFor(1.5, missing);
    drag(
      cakes,
      // Hers stays with her until everybody has one.
      cake => [...boys, mom].every(cakeOf) || overlap(cake, mom),
      event => {
        click();
        if (!boys.every(cakeOf)) return;
        const hers = cakeOf(mom)!;
        missing.active = false;
        mother.active = true;
        // Each holds one before the chest, so that one sees how glad they are.
        for (const [person, piece] of [[mother, hers], ...boys.map(boy => [boy, cakeOf(boy)!])]) {
          goTo(piece, { x: person.x, y: person.y - 34 }, 0.4);
          piece.run(
            sequence(
              scaleTo(0.4, 0.7),
              call(() => display(piece, 'cakeHeld')),
            ),
          );
        }
        for (const boy of boys) display(boy, `${boy.name}Glad`);
        right(event, 1.55);
      },
      { guard: new OneFinger(), back: 'never', miss: inTurn(click, wonder) },
    );
  }
}
