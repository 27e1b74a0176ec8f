import { easeInOut, repeat, sequence, turnBy, wait } from '../../engine/actions.ts';
import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** The wind blows from one side only; one of the pinwheels turns as it likes. */
export class LevelSorrel17_80 extends level({
  girl: Node,
  pic1: Node,
  pic2: Node,
  pic3: Node,
  pic4: Node,
  pic5: Node,
}) {
  openTouch() {
    const { girl, pic1, pic2, pic3, pic4, pic5 } = this;
    const gusts = (degrees: number) => repeat(sequence(turnBy(1.8, degrees, easeInOut), wait(1.5)));
    for (const wheel of [pic1, pic2, pic3, pic4]) wheel.run(gusts(360));
    pic5.run(gusts(-360));
    decoy(pic1, pic2, pic3, pic4);
    tap(pic5, event => {
      right(event);
      display(girl, 'glad');
    });
  }
}
