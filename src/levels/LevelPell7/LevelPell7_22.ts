import { Choice, display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Which of the four sisters does he want to take home? He can't part them. */
export class LevelPell7_22 extends level({ girls: Node, btn: Node, man: Node }) {
  openTouch() {
    const { girls, btn, man } = this;
    const choice = new Choice(girls.children);
    tap(girls.children, choice.toggle);
    tap(btn, event => {
      if (!choice.is(0, 1, 2, 3)) return wrong(event);
      girls.active = btn.active = false;
      display(man, 'family');
      right(event, 2);
    });
  }
}
