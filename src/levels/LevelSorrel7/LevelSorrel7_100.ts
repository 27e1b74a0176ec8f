import { jumpBy } from '../../engine/actions.ts';
import { display, drag, goTo, level, Node, onto, overlap, press, right, unlisten, wrong } from '../../level/words.ts';

/** A present that jumps: a spring in a box, and a belt that holds it down until she opens it. */
export class LevelSorrel7_100 extends level({
  belt: Node,
  bomb: Node,
  box: Node,
  boy: Node,
  girl: Node,
  hair: Node,
  spring: Node,
}) {
  openTouch() {
    const { belt, bomb, box, boy, girl, hair, spring } = this;
    press([girl, boy], wrong);
    // Full of confetti.
    drag(bomb, onto(girl), () => {
      bomb.active = false;
      display(hair, 'hair2');
    });
    let boxHadSpring = false;
    drag(spring, onto(box), () => {
      unlisten(spring);
      box.adopt(spring);
      goTo(spring, { x: 0, y: 45 }, 0);
      display(spring, 'boxed');
      boxHadSpring = true;
    });
    let boxIsOK = false;
    drag(
      belt,
      () => boxHadSpring && overlap(belt, box),
      () => {
        belt.active = spring.active = false;
        display(box, 'box2');
        boxIsOK = true;
      },
    );
    drag(
      box,
      () => boxIsOK && overlap(box, girl),
      () => {
        goTo(box, { x: girl.x + 10, y: girl.y - 120 }, 0);
        display(box, 'box1');
        display(girl, 'girl2');
        display(spring, 'clown');
        spring.active = true;
        spring.moveTo(0, 85);
        right(girl, 2);
      },
      {
        miss: event => {
          // It won't stay in a box that nothing holds shut.
          if (boxHadSpring && !boxIsOK) spring.run(jumpBy(0.8, 0, 0, 90, 2));
          wrong(event);
        },
      },
    );
  }
}
