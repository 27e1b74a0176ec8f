import { decoy, display, drag, goTo, level, Node, onto, right, wrong } from '../../level/words.ts';

/** He can't afford a lamp. But the summer night is full of little lights. */
export class LevelPell8_118 extends level({ role: Node, light: Node, fireflys: Node, collider: Node }) {
  openTouch() {
    const { role, light, collider: bag } = this;
    const fireflies = this.fireflys.children;
    const caught = new Set<Node>();
    decoy(role);
    drag(
      fireflies,
      onto(bag, role),
      event => {
        const firefly = event.current;
        goTo(firefly, bag, 0);
        if (caught.has(firefly)) return;
        caught.add(firefly);
        firefly.scale = 0.7;
        firefly.rotation = (360 * fireflies.indexOf(firefly)) / fireflies.length;
        light.opacity += 40;
        if (light.opacity <= 200) return;
        display(role, 'role_2');
        right(event, 2);
      },
      {
        miss(event) {
          const firefly = event.current;
          firefly.scale = 1;
          firefly.rotation = 0;
          if (caught.delete(firefly)) light.opacity -= 40;
          wrong(event);
        },
      },
    );
  }
}
