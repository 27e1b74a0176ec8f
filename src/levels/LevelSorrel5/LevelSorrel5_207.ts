import {
  between,
  display,
  drag,
  gripTogether,
  level,
  loose,
  Node,
  onto,
  press,
  right,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** A toy battery does no harm to fingers: with one on either end of the torn wire the bulb lights up. */
export class LevelSorrel5_207 extends level({
  line: Node,
  checkNode_1: Node,
  checkNode_2: Node,
  bulb: Node,
  boy: Node,
  door: Node,
  doorCheckNode: Node,
  key: Node,
  carpet: Node,
}) {
  openTouch() {
    const { line, bulb, boy, door, key, carpet } = this;
    press([line, boy, door], wrong);
    const shine = () => {
      display(line, 'joined');
      display(bulb, 'bulb2');
      display(boy, 'proud');
      right(line);
    };
    gripTogether([this.checkNode_1, this.checkNode_2], shine, { letGo: wrongTap });
    loose(carpet, { fingers: 2, within: between({ yMax: carpet.y }) });
    drag(key, onto(this.doorCheckNode), () => {
      key.active = false;
      display(door, 'door2');
    });
  }
}
