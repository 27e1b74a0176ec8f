import { blink, call, hide, sequence, show } from '../../engine/actions.ts';
import { click, display, fading, Keypad, level, Node, right, rub, type Spot, tap, wrong } from '../../level/words.ts';

const OWN = '8765432';
const GHOST = '######';
const isStranger = (entry: string) => /^1[358].{9}$/.test(entry);

/** The bear's own number stands on its phone, under silver that can be scratched off. */
export class LevelSorrel5_114 extends level({
  phone: Node,
  layer1: Node,
  numBG: Keypad,
  numCheckNode: Node,
  layer2: Node,
  btNo: Node,
  btYes: Node,
  ghost: Node,
}) {
  openTouch() {
    const { numBG, numCheckNode: silver } = this;
    const read = () => {
      click();
      silver.opacity = 0;
      numBG.propose(OWN);
    };
    rub(silver, 6, read, { counted: fading(silver, 35) });

    numBG.full = wrong;
    numBG.ask(entry => [OWN, GHOST].includes(entry) || isStranger(entry), this.call);
    tap(this.btNo, event => {
      wrong(event);
      this.hangUp();
    });
    tap(this.btYes, () => {
      this.layer2.active = false;
      display(this.phone, 'phone3');
      this.after(1.3, () => {
        wrong(this.phone);
        this.hangUp();
      });
    });
  }

  private call = (spot: Spot) => {
    const { entry } = this.numBG;
    if (entry === OWN) return right(spot);
    this.layer1.active = false;
    if (entry === GHOST) return this.ghost.run(sequence(show(), blink(1, 5), hide(), call(this.hangUp)));
    this.layer2.active = true;
    display(this.phone, 'phone2');
  };

  private hangUp = () => {
    this.layer2.active = false;
    this.layer1.active = true;
    display(this.phone, 'phone1');
    this.numBG.entry = '';
  };
}
