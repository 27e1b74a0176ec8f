import { click, inTurn, level, lost, Node, placeOf, right, type TouchEvent, tap } from '../../level/words.ts';

/** Five fish with numbers. But the largest number swims in the question. */
export class Level_vex1_15 extends level({ five: Node, fish: [Node], numbers: [Node] }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { five, fish, numbers } = this;
    const clickSequence = [five, ...fish];
    const tapped: Node[] = [];
    const count = (event: TouchEvent) => {
      const badge = numbers[tapped.length];
      const { x, y } = placeOf(event);
      // Above the finger, or it would hide the number; but above the question are the buttons.
      badge.moveTo(x, event.current === five ? y - 54 : y + 56);
      badge.active = true;
      tapped.push(event.current);
      if (tapped.length < 5) return;
      // Only the last two are looked at.
      if ([3, 4].every(index => tapped[index] === clickSequence[index])) right(event, 1);
      else lost(event);
    };
    tap(clickSequence, inTurn(click, count));
  }
}
