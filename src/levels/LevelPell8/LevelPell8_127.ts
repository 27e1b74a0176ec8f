import { decoy, display, drag, level, Node, onto, right, stayAt } from '../../level/words.ts';

/** No coat, no blanket, only leaves: five of them make one. */
export class LevelPell8_127 extends level({ tree: Node, role: Node, leafs: Node, poss: Node }) {
  openTouch() {
    const { role } = this;
    const places = [...this.poss.children];
    decoy(this.tree);
    drag(this.leafs.children, onto(role), event => {
      const leaf = event.current;
      stayAt(leaf, places.pop()!, 0);
      if (places.length) return;
      display(role, 'role_2');
      right(event, 2);
    });
  }
}
