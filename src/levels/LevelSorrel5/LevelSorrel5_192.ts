import { turnBy } from '../../engine/actions.ts';
import { Layout } from '../../engine/layout.ts';
import {
  animate,
  display,
  drag,
  goTo,
  hold,
  level,
  Node,
  onPurpose,
  onto,
  press,
  right,
  solved,
  tapDecoy,
  undisturbed,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** However he spins, the pointer says that he has to wash up. So the word from the prompt goes in front of that. */
export class LevelSorrel5_192 extends level({
  title2: Node,
  man: Node,
  manCheckNode: Node,
  turntable: Node,
  seat: Node,
  pointer: Node,
}) {
  openTouch() {
    const { title2, man, manCheckNode, turntable, seat, pointer } = this;
    const prompt = title2.parent!;
    // Its gap stays open, so that it fits when it comes back.
    prompt.get(Layout)!.enabled = false;
    const home = title2.position;
    const put = (place: Node, at = { x: 0, y: 0 }) => {
      place.add(title2);
      goTo(title2, at, 0);
    };
    const isSeated = () => title2.parent === seat;

    const spin = undisturbed((event, over) => {
      if (isSeated()) solved();
      const rest = Math.floor(Math.random() * 45) * (Math.random() < 0.5 ? -1 : 1);
      pointer.run(turnBy(1.5, 2880 + rest - (pointer.rotation % 360)));
      this.after(1.5, () => {
        over();
        if (!isSeated()) return wrong(event);
        display(man, 'free');
        right(turntable);
      });
    });
    press(turntable, spin);
    const takeOff = () => put(prompt, home);
    // The wheel alone: it also carries the word, which could never leave it.
    drag(title2, onto(turntable.worldBox), () => put(seat), {
      tap: event => isSeated() && spin(event),
      miss: onPurpose(takeOff),
      back: 'never',
    });

    tapDecoy(man);
    hold(manCheckNode, 1.5, () => {
      unlisten(manCheckNode);
      animate(man, ['man2', 'man3', 'man4'], 1);
    });
  }
}
