import { display, drag, inArea, level, listen, Node, nothing, press, right, wield, wrong } from '../../level/words.ts';

/** Fans only spread it. He has to stand so far aside that the puff is out of the picture. */
export class LevelSorrel18_19 extends level({
  boy: Node,
  room: Node,
  checkNode: Node,
  electricfan: Node,
  fan: Node,
  hand: Node,
  lady: Node,
}) {
  openTouch() {
    const { boy, room, checkNode, electricfan, fan, hand, lady } = this;
    // Its last streaks are nobody's concern, and below the picture it is as far away.
    const isGone = () => {
      const { x, y, width, height } = checkNode.worldBox;
      return x + width <= 33 || y + height <= room.worldBox.y;
    };
    const relieved = () => {
      checkNode.active = false;
      display(boy, 'glad');
      right(boy);
    };
    drag(boy, isGone, relieved, { within: inArea, back: 'never', miss: nothing });
    wield([electricfan, fan, hand], nothing, { within: inArea, miss: wrong });
    press(lady, wrong);
    // Whoever pulls at the puff takes him along.
    listen(checkNode, { start: nothing }, { shared: true });
  }
}
