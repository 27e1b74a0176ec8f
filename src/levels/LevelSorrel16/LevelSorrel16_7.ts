import {
  between,
  display,
  drag,
  level,
  loose,
  Node,
  nothing,
  onto,
  pan,
  right,
  stayAt,
  tap,
  wrong,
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
    tap([line, tv], wrong, { at: 'release' });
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
