import { jumpBy, scaleTo, sequence } from '../../engine/actions.ts';
import { display, drag, goTo, isOn, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** What shows how well the phone hears are four steps, and large ones once they stand on the floor. */
export class LevelSorrel5_68 extends level({ cat: Node, shelf: Node, phone: Node, signal: Node, foot: Node }) {
  openTouch() {
    const { cat, shelf, phone, signal, foot } = this;
    press([shelf, phone], wrong);
    const climb = () => {
      goTo(signal, foot);
      signal.run(scaleTo(0.2, 2.6));
      display(cat, 'climbing');
      cat.run(sequence(jumpBy(0.4, 60, 10, 40), jumpBy(1.2, 210, 190, 40, 3), jumpBy(0.4, 130, 102, 50)));
      right(signal, 2.6);
    };
    drag(signal, onto(foot, shelf), climb);
    // Whoever pulls the cat to the steps has seen them, too.
    press(cat, event => (isOn(event, signal) ? climb() : wrong(event)));
  }
}
