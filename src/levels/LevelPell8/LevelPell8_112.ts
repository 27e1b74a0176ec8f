import { display, drag, goTo, level, Node, right, touching } from '../../level/words.ts';

/** On land the crab never lets go. In the sea it has better things to do. */
export class LevelPell8_112 extends level({ role: Node, collider: Node }) {
  openTouch() {
    const { role, collider } = this;
    const [crab] = role.children;
    drag(role, touching(crab, collider), () => {
      display(role, 'role_2');
      goTo(role, collider, 0);
      right(collider, 2);
    });
  }
}
