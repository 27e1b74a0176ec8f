import { call, scaleTo, sequence } from '../../engine/actions.ts';
import {
  anywhere,
  click,
  display,
  drag,
  goTo,
  level,
  Node,
  OneFinger,
  onto,
  overlap,
  placeOf,
  right,
  showFor,
} from '../../level/words.ts';

/** Four brothers, five cakes: the one who bought them has none. She is only a word of the prompt. */
export class LevelPell1_19 extends level({ boys: [Node], mom: Node, mother: Node, missing: Node, cakeParent: Node }) {
  openTouch() {
    const { boys, mom, mother, missing } = this;
    const cakes = this.cakeParent.children;
    const cakeOf = (person: Node) => cakes.find(cake => overlap(cake, person));
    const isWithBoy = (cake: Node) => boys.some(boy => overlap(cake, boy));
    drag(
      cakes,
      // Let go above her word, on the bar, it first comes back into reach.
      cake => anywhere(cake) && onto(mom, ...boys)(cake),
      (event, person) => {
        click();
        const cake = event.current;
        // One just beside somebody comes halfway: right on him it might hide another one.
        if (!overlap(cake, person)) {
          const { x, y } = placeOf(person);
          goTo(cake, { x: (cake.x + x) / 2, y: (cake.y + y) / 2 }, 0);
        }
        // When the boys have all five, one of them wonders.
        if (cakes.every(isWithBoy)) showFor(1.5, missing);
        const hers = cakeOf(mom);
        if (!hers || !boys.every(cakeOf)) return;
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
      { guard: new OneFinger(), back: 'never', miss: click },
    );
  }
}
