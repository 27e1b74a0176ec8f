import { display, drag, dragDecoy, level, Node, onto, overlap, right, type TouchEvent } from '../../level/words.ts';

/** The dog has his nose on the hot dog. It is safe in one place only. */
export class LevelPell8_71 extends level({
  role: Node,
  dog: Node,
  hotdog: Node,
  banana: Node,
  cool: Node,
  apple: Node,
}) {
  openTouch() {
    const { role, dog, hotdog, banana, cool, apple } = this;
    dragDecoy(banana, cool, apple);
    const eat = (event: TouchEvent) => {
      hotdog.active = false;
      display(role, 'role_2');
      display(dog, 'dog_2');
      right(event, 1.55);
    };
    // On the way past her mouth she takes a bite; put into her hands or her lap, it is hers as well.
    const moved = (event: TouchEvent) => overlap(hotdog, role.children[0]) && eat(event);
    drag(hotdog, onto(role), eat, { moved });
  }
}
