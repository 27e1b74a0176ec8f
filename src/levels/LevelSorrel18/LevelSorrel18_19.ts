import { display, drag, inArea, level, listen, Node, nothing, press, right, wield, wrong } from '../../level/words.ts';

/** Fans only spread it. He has to stand so far left that the puff is out of the picture. */
export class LevelSorrel18_19 extends level({
  boy: Node,
  checkNode: Node,
  electricfan: Node,
  fan: Node,
  hand: Node,
  lady: Node,
}) {
  openTouch() {
    const { boy, checkNode, electricfan, fan, hand, lady } = this;
    const isGone = () => checkNode.worldBox.x + checkNode.width <= 0;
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
