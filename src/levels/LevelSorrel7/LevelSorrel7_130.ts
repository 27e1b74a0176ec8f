import {
  between,
  display,
  drag,
  dragDecoy,
  goHome,
  goTo,
  inSight,
  isSeen,
  level,
  loose,
  Node,
  onto,
  overlap,
  press,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Nobody gets into the costume party as he is. The teacher's mask lies below the bag. */
export class LevelSorrel7_130 extends level({
  bag: Node,
  pencil: Node,
  curtain: Node,
  barber: Node,
  hair: Node,
  light: Node,
  paper: Node,
  teacher: Node,
  monster: Node,
  girl: Node,
  door: Node,
  doorBG: Node,
}) {
  openTouch() {
    const { girl, teacher, monster, paper, door, doorBG } = this;
    loose(this.bag, inSight);
    dragDecoy(this.pencil);
    press(teacher, wrong);
    this.clickBarber();
    drag(paper, onto(teacher), () => {
      paper.active = teacher.active = false;
      monster.active = true;
      display(girl, 'girl2');
    });
    const leave = (event: TouchEvent) => {
      if (!monster.active) return wrong(event);
      goHome(this.bag);
      display(door, 'door2');
      door.moveTo(99, 0);
      right(event);
    };
    press(door, leave);
    // Whoever is taken there opens it as well, and stands on the threshold.
    drag(
      [girl, monster],
      thing => monster.active && overlap(thing, door),
      event => {
        const { current: guest } = event;
        goTo(guest, { x: doorBG.x, y: doorBG.y + (guest.height - doorBG.height) / 2 - 4 }, 0.1);
        leave(event);
      },
    );
  }

  /** The gardener frees the lamp from its ivy, once he sees it. */
  private clickBarber() {
    const { curtain, barber, hair: ivy, light } = this;
    loose(curtain, { along: 'x', within: between({ xMin: curtain.x, xMax: -curtain.x }) });
    const place = ivy.worldBox;
    drag(barber, onto(place), () => {
      goHome(barber);
      if (!isSeen(place, curtain)) return;
      ivy.active = false;
      light.active = true;
    });
  }
}
