import { moveBy, repeat, scaleTo, sequence } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  vanishInto,
  whollyInFrame,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** Whoever peeps has other things to do as soon as the teacher comes in, who stands half behind the door frame. */
export class LevelSorrel7_54 extends level({
  people1: Node,
  people2: Node,
  people3: Node,
  people4: Node,
  boy: Node,
  shyness: Node,
  bubble: Node,
  telescope: Node,
  banana: Node,
  clothes: Node,
  fart: Node,
  hat: Node,
  girl: Node,
  girlCheckNode: Node,
}) {
  openTouch() {
    const { people1, people2, people3, people4, boy, shyness, bubble, banana, fart, girl } = this;
    press([people1, people2, people3, people4, girl], wrong);
    dragDecoy(this.hat, this.telescope, this.clothes);
    drag(banana, onto(this.girlCheckNode), () => {
      vanishInto(banana, girl);
      this.after(0.5, () => {
        fart.active = true;
        fart.run(repeat(sequence(scaleTo(0.15, 0.8), scaleTo(0.15, 1))));
      });
    });
    const comeIn = () => {
      for (const child of [people1, people2]) child.run(moveBy(0.4, -500, 0));
      for (const child of [people3, people4]) child.run(moveBy(0.4, 500, 0));
      goTo(boy, { x: 0, y: boy.y });
      this.after(0.2, () => {
        shyness.active = true;
        bubble.active = true;
        display(girl, 'relieved');
      });
      right(this.node, 2);
    };
    const isIn = () => whollyInFrame(boy.position, boy);
    drag(boy, isIn, comeIn, {
      along: 'x',
      within: between({ xMin: -boy.x, xMax: boy.x }),
      tap: wrongTap,
      back: 'never',
      miss: nothing,
    });
  }
}
