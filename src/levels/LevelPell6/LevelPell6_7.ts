import { display, drag, dragDecoy, level, Node, right, touching } from '../../level/words.ts';

/** The dog can't sleep in all that moonlight, so he eats the moon; it has to come to him. */
export class LevelPell6_7 extends level({ room: Node, moon: Node, bone: Node, chair: Node, dog: Node }) {
  openTouch() {
    const { room, moon, bone, chair, dog } = this;
    dragDecoy(bone, chair, dog);
    drag(moon, touching(dog, moon.children[0]), event => {
      moon.active = false;
      display(dog, 'asleep');
      display(room, 'dark');
      right(event);
    });
  }
}
