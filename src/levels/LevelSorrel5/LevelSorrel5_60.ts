import {
  display,
  drag,
  dragDecoy,
  goHome,
  inArea,
  level,
  loose,
  Node,
  onto,
  press,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** A pear has the shape of a bulb. What stands behind the curtain is only a shadow. */
export class LevelSorrel5_60 extends level({
  girl: Node,
  curtain: Node,
  role: Node,
  prop1: Node,
  prop2: Node,
  prop3: Node,
  light: Node,
  wire: Node,
}) {
  openTouch() {
    const { girl, curtain, role, prop1, light, wire } = this;
    press([girl, wire, light], wrong);
    const unveil = () => {
      role.active = false;
    };
    loose(curtain, { within: inArea, moved: unveil });
    const shine = () => {
      stayAt(prop1, { x: wire.x, y: wire.y - 140 }, 0);
      display(prop1, 'shining');
      display(girl, 'glad');
      light.active = role.active = false;
      // It may hang before her.
      goHome(curtain);
      right(prop1);
    };
    drag(prop1, onto(wire), shine, { within: inArea });
    dragDecoy(this.prop2, this.prop3);
  }
}
