import { display, drag, goTo, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** Whom the mosquito keeps awake is a frog. */
export class LevelPell5_157 extends level({ role: Node, mosquitoes: Node, collider: Node }) {
  openTouch() {
    const { role, mosquitoes, collider } = this;
    press(role, wrong);
    drag(mosquitoes, onto(role), event => {
      goTo(mosquitoes, collider);
      display(role, 'role_2');
      this.after(1, () => {
        mosquitoes.active = false;
        display(role, 'role_3');
      });
      right(event, 2.5);
    });
  }
}
