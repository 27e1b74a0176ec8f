import {
  display,
  drag,
  forAWhile,
  goTo,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  scaled,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** The line has no hook, but the question ends with one. */
export class LevelSorrel7_8 extends level({
  title2: Node,
  fish: Node,
  fishhook: Node,
  rod: Node,
  girl: Node,
  man: Node,
  girlCheckNode: Node,
  boyCheckNode: Node,
}) {
  openTouch() {
    const { title2, fish, fishhook, rod, girl, man } = this;
    press([man, girl], wrong);
    // At a bare line it only nibbles.
    const nibble = () => {
      fish.rotation = 0;
      goTo(fish, this.girlCheckNode, 0);
    };
    press(fish, () => forAWhile(1.2, [fish], nibble));
    const hookUp = () => {
      title2.active = false;
      fishhook.opacity = 255;
      unlisten(fish);
      fish.rotation = 0;
      display(fish, 'fish2');
      display(girl, 'girl2');
      goTo(fish, { x: fishhook.x + 10, y: fishhook.y - 70 }, 0);
      drag(fish, onto(man), () => this.bringHome());
    };
    // A thin letter at the end of a thin line.
    const lineEnd = scaled(fishhook.worldBox, 1.6, 1);
    drag(title2, onto(lineEnd, rod, girl), hookUp, { tap: nothing, miss: nothing, back: 0.15 });
  }

  /** So glad that he runs home with it. */
  private bringHome() {
    const { fish, man } = this;
    fish.rotation = -90;
    display(fish, 'fish1');
    display(man, 'man2');
    goTo(fish, this.boyCheckNode, 0);
    fish.x += fish.width;
    goTo(man, { x: -(this.node.width + man.width) / 2, y: man.y }, 0.8);
    goTo(fish, { x: -(this.node.width + fish.width) / 2, y: fish.y }, 1);
    right(this.node, 2);
  }
}
