import { scaleTo } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { display, displayFor, inTurn, level, Node, right, tap } from '../../level/words.ts';

/** The big one only counts those who press it. What is asked for stands in the prompt. */
export class LevelPell5_128 extends level({
  button: Node,
  number: Label,
  buttonLab: Node,
  rightLab: Node,
  sign: Node,
  fox: Node,
}) {
  openTouch() {
    const { button, number, sign, fox } = this;
    const countUp = () => {
      number.text = `${Number(number.text) + 1}`;
      display(sign, 'truth');
      display(fox, 'giggling');
    };
    const sink = () => displayFor(0.15, button, 'pressed');
    tap(button, inTurn(sink, countUp));
    // The fox isn't "it" either.
    tap(fox, countUp);
    tap([this.rightLab, this.buttonLab], event => {
      event.current.color = '#ff0000';
      event.current.run(scaleTo(0.15, 1.15));
      display(fox, 'amazed');
      right(event, 1.55);
    });
  }
}
