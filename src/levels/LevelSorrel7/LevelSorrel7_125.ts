import { moveBy, place, repeat, sequence, wait } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  goHome,
  goTo,
  level,
  Node,
  overlap,
  press,
  right,
  scaled,
  wrong,
} from '../../level/words.ts';

/** Both photo booths are taken, but they are made for two: he opens a door and joins whoever sits there. */
export class LevelSorrel7_125 extends level({
  boy: Node,
  doorBGs: [Node],
  doors: [Node],
  girls: [Node],
  love: Node,
  shit: Node,
  mask: Node,
}) {
  openTouch() {
    const { boy, doorBGs, doors, girls, shit: photo, mask: complaint } = this;
    photo.run(repeat(sequence(place(0, 60), moveBy(0.2, 0, -120), wait(4))));
    press(doors, ({ current: door }) => {
      door.active = false;
    });
    // What they complain of has to stay in the picture as well.
    const within = between({ xMin: -195, xMax: 195, yMin: -289, yMax: 93 });
    const inside = (index: number) => scaled(doorBGs[index].worldBox, 0.6, 0.4);
    for (const [index, girl] of girls.entries()) {
      const complain = (isOutside: boolean) => {
        // Whoever is out stands in front of everything, and in the booth behind the tray.
        girl.depth = isOutside ? 1 : 0;
        complaint.active = isOutside;
        girl.add(complaint);
      };
      // She goes back as long as she reaches into the booth, or the next door would hide half of her.
      const pulledOut = () => !overlap(girl.worldBox, inside(index));
      drag(girl, pulledOut, event => wrong(event), { within, moved: () => complain(pulledOut()) });
    }
    const openBooth = () => doors.findIndex((door, index) => !door.active && overlap(boy, inside(index))) + 1;
    drag(boy, openBooth, (_, number) => this.joinIn(number - 1));
  }

  private joinIn(index: number) {
    const { boy, doors, girls, love, mask: complaint } = this;
    const door = doors[index];
    // Nobody has anything to complain of any more.
    complaint.active = false;
    for (const girl of girls) {
      girl.depth = 0;
      goHome(girl);
    }
    goTo(boy, door, 0.1);
    right(door, 2);
    this.after(0.3, () => {
      boy.active = girls[index].active = false;
      display(love, `love${index + 1}`);
      door.active = love.active = true;
      goTo(love, door, 0);
    });
  }
}
