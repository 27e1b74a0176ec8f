import {
  between,
  display,
  drag,
  level,
  listen,
  loose,
  Node,
  nothing,
  onto,
  pan,
  right,
  stayAt,
  tap,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** The plug finds no socket in sight, but a power station stands further along the wall. */
export class LevelSorrel16_7 extends level({
  mainLayer: Node,
  tv: Node,
  line: Node,
  socket: Node,
  verb: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { checkNode, line, socket, tv } = this;
    pan(this.mainLayer, { within: between({ xMin: -360, xMax: 0 }) });
    tap(tv, wrong, { at: 'release' });
    // Wherever one pulls the cable, it is too short.
    listen(line, { move: nothing, release: wrongTap });
    loose(this.verb);
    const plugIn = () => {
      stayAt(socket, checkNode);
      display(line, 'plugged');
      display(tv, 'tv2');
      right(this.node);
    };
    drag(socket, onto(checkNode), plugIn, { miss: nothing });
  }
}
