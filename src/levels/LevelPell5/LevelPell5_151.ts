import {
  type Act,
  almost,
  askInVain,
  decoy,
  display,
  drag,
  goTo,
  Keypad,
  level,
  Node,
  onto,
  right,
} from '../../level/words.ts';

/** Whatever number one tries, it is one failure more. What belongs into the box is the prompt's last word. */
export class LevelPell5_151 extends level({ rightLab: Node, calculator: Keypad, rightPos: Node, eyes: Node }) {
  openTouch() {
    const { rightLab, rightPos, eyes } = this;
    decoy(eyes);
    askInVain(this.calculator);
    const fillIn: Act = event => {
      this.calculator.entry = '';
      goTo(rightLab, rightPos);
      display(eyes, 'glad');
      right(event, 2.5);
    };
    drag(rightLab, onto(rightPos), fillIn, { tap: almost(rightLab) });
  }
}
