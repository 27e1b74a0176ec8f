import { decoy, display, fill, level, Node, right, type TouchEvent } from '../../level/words.ts';

/** Three leaks and a load of pomelos: they are round, and they are large enough. */
export class LevelPell8_122 extends level({ bg: Node, role: Node, fruits: Node, waters: Node }) {
  openTouch() {
    decoy(this.bg);
    const saved = (event: TouchEvent) => {
      display(this.role, 'role_2');
      right(event, 2);
    };
    fill(this.fruits.children, this.waters.children, saved, {
      glide: 0,
      placed: (_, leak) => display(leak, 'plugged'),
    });
  }
}
