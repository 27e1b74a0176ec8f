import { display, level, Node, overlap, right, wield } from '../../level/words.ts';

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
    wield([banana, hotdog, cool, apple], event => {
      if (!overlap(hotdog, role.children[0])) return;
      hotdog.active = false;
      display(role, 'role_2');
      display(dog, 'dog_2');
      right(event, 1.55);
    });
  }
}
