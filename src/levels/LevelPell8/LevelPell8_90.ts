import { Label } from '../../engine/label.ts';
import { type Act, display, fill, level, Node, nothing, right, tap, wrong } from '../../level/words.ts';

/** Two trains with a digit on each wagon. What no plus sign parts is one number. */
export class LevelPell8_90 extends level({ railway: Node, numbers: Node, adds: Node, okBtn: Node }) {
  openTouch() {
    const digits = this.numbers.children;
    const [upper, lower] = [digits.slice(0, 5), digits.slice(5)];
    const gaps = [...upper, ...lower].flatMap(digit => digit.children);
    const signs = fill([...this.adds.children], gaps, nothing, { home: 'start', miss: nothing });

    const sum = (train: Node[]) => {
      const terms = train.map(digit => digit.get(Label)!.text + (signs.has(digit.children[0]) ? '+' : ''));
      return terms
        .join('')
        .split('+')
        .map(Number)
        .reduce((total, term) => total + term);
    };
    const depart: Act = event => {
      if (sum(upper) !== sum(lower)) return wrong(event);
      display(this.railway, 'railway_2');
      right(event, 1.55);
    };
    tap(this.okBtn, depart);
  }
}
