import { fadeIn } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { display, goTo, level, Node, once, press, right, tapDecoy, wrong } from '../../level/words.ts';

/** Turned back by two sheets, the calendar shows the day on which he hid it, and the picture does, too. Any way turns it. */
export class LevelSorrel16_11 extends level({
  calendar1: Node,
  calendar2: Node,
  desk: Node,
  plant: Node,
  man: Node,
  theWindow: Node,
  money: Node,
}) {
  openTouch() {
    const { calendar1, calendar2, desk, man, plant, theWindow } = this;
    tapDecoy(desk, plant, man, theWindow);
    const turnBack = once(
      () => display(calendar2, 'calendar3'),
      () => this.remember(),
    );
    press(calendar1, event => {
      const { isTap, start, location } = event.touch;
      if (isTap) wrong(event);
      else if (distance(start, location) >= 50) turnBack(event);
    });
  }

  private remember() {
    const { calendar2, man, money } = this;
    display(calendar2, 'calendar4');
    display(man, 'caught');
    goTo(man, { x: -40, y: man.y });
    money.active = true;
    money.run(fadeIn(0.7));
    right(money);
  }
}
