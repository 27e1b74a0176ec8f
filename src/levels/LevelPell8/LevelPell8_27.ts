import { ask, display, Keypad, level, Node, right } from '../../level/words.ts';

/** Six wires lead from the digits of the code to their places. */
export class LevelPell8_27 extends level({ spots: Node, circuit: Node, insurance: Node, resultLab: Keypad }) {
  openTouch() {
    const { spots, circuit, insurance, resultLab: pad } = this;
    const light = (count: number) => {
      for (const [index, spot] of spots.children.entries())
        display(spot, index < spots.children.length - count ? 'spot_1' : 'spot_2');
    };
    const keys = pad.node.children.filter(({ name }) => /^key\d$/.test(name));
    pad.changed = () => {
      const digits = pad.entry.replace(/\D/g, '');
      light(digits.length);
      for (const key of keys) key.color = digits.includes(key.name.slice(3)) ? '#ffd98a' : '#ffffff';
    };
    ask(pad, '609501', spot => {
      light(spots.children.length);
      display(circuit, 'unlocked');
      right(spot, 2);
      this.after(0.6, () => {
        pad.node.active = false;
        display(insurance, 'insurance_2');
      });
    });
  }
}
