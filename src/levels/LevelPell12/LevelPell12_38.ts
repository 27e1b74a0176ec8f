import { fadeIn, fadeOut, sequence, wait } from '../../engine/actions.ts';
import { display, goTo, knock, level, Node, press, right, wrong } from '../../level/words.ts';

/** He has a cold and no tissues, but there is a neighbour, who hears him in the end. */
export class LevelPell12_38 extends level({
  boy: Node,
  toilet_2: Node,
  door_1: Node,
  door_2: Node,
  role_1: Node,
  text: Node,
  voice: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy, toilet_2, door_1, door_2, role_1, text, voice } = this;
    // Also whoever pulls at his book gets an answer.
    press([toilet_2, role_1], wrong);
    // Each knock sounds louder, and as long as they go on, the neighbour looks up.
    const sound = (taps: number) => {
      display(role_1, taps ? 'role_2' : 'role_1');
      voice.scale = 0.8 + 0.12 * taps;
      if (taps) voice.run(sequence(fadeIn(0.1), wait(0.3), fadeOut(0.1)), 'voice');
    };
    const open = () => {
      door_1.active = false;
      door_2.active = text.active = true;
      display(boy, 'boy_glad');
      display(role_1, 'role_4');
      // His book waits on the seat.
      display(toilet_2, 'toilet_3');
      // He comes to the door with it.
      goTo(role_1, { x: 80, y: role_1.y });
      right(door_2, 3);
    };
    knock(door_1, 5, open, { counted: sound });
  }
}
