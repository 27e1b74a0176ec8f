import {
  decoy,
  display,
  drag,
  goHome,
  inTurn,
  lastOf,
  level,
  Node,
  nothing,
  onto,
  right,
  settleAt,
  shake,
  vanishInto,
} from '../../level/words.ts';

/** All the rubbish belongs into the bin, also the word in the prompt. A shake brings down a key, for nothing. */
export class LevelSorrel5_162 extends level({
  girl: Node,
  door1: Node,
  doorOther: Node,
  doorCheckNode: Node,
  key: Node,
  title2: Node,
  trash: Node,
  mouth: Node,
  rubbish: [Node],
}) {
  openTouch() {
    const { girl, trash, title2, door1, key } = this;
    const tidy = lastOf(5, () => {
      display(girl, 'relieved');
      right(trash);
    });
    const throwAway = inTurn(({ current: piece }) => vanishInto(piece, this.mouth, 0.7), tidy);
    decoy(door1, this.doorOther, girl, trash);
    drag(this.rubbish, onto(trash), throwAway);
    drag(title2, onto(trash), throwAway, { back: 0.2, tap: nothing, miss: nothing });

    drag(key, onto(this.doorCheckNode), () => {
      key.active = false;
      display(door1, 'door2');
    });
    shake(() => {
      key.active = true;
      settleAt(key, { x: key.x, y: key.y - 190 });
      goHome(key, 0.5);
    });
  }
}
