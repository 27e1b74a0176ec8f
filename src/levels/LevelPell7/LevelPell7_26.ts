import { repeat, sequence, turnBy } from '../../engine/actions.ts';
import { ask, decoy, display, Keypad, level, Node, nothing, right, tap } from '../../level/words.ts';

/** Who lives in 606 and hears somebody above calls 706. */
export class LevelPell7_26 extends level({
  room: Node,
  neighbour: Node,
  sleeper: Node,
  phone: Node,
  text1: Node,
  text2: Node,
  text3: Node,
  text4: Node,
  bubble: Node,
  close: Node,
  frame: Node,
  frameClose: Node,
  resultLab: Keypad,
}) {
  openTouch() {
    const { neighbour, sleeper, bubble, frame, text1, text2, text3, text4 } = this;
    const thud = repeat(sequence(turnBy(0.1, 10), turnBy(0.2, -20), turnBy(0.1, 10)));
    for (const text of [text1, text2]) text.run(thud);
    decoy(this.room);
    // A finger between the keys does not knock on the wall behind them.
    tap([bubble, frame], nothing);
    tap(this.phone, () => (bubble.active = !frame.active));
    tap(this.close, () => {
      bubble.active = false;
      frame.active = true;
    });
    tap(this.frameClose, () => (frame.active = false));
    ask(this.resultLab, '666#706', spot => {
      for (const loud of [frame, text1, text2]) loud.active = false;
      for (const quiet of [text3, text4]) quiet.active = true;
      display(neighbour, 'quiet');
      display(sleeper, 'asleep');
      right(spot, 3);
    });
  }
}
