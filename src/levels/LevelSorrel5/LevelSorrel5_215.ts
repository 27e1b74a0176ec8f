import { between, display, level, listen, loose, Node, overlap, pan, right, tap, wrong } from '../../level/words.ts';

/** She is dripping wet, and the towel hangs further left. Nobody need carry it: it comes along with the wall. */
export class LevelSorrel5_215 extends level({
  mainLayer: Node,
  towel: Node,
  girl: Node,
  windowCheckNode: Node,
}) {
  openTouch() {
    const { mainLayer, towel, girl } = this;
    pan(mainLayer, { fingers: 1, within: between({ xMin: 0, xMax: 360 }) });
    // Whoever pulls at the towel brings it along.
    tap([towel, girl], wrong, { shared: true });
    loose(this.windowCheckNode, { fingers: 2, shared: true, along: 'x', within: between({ xMin: -47, xMax: 53 }) });
    const dry = () => {
      if (!overlap(towel, girl)) return;
      towel.active = false;
      display(girl, 'dry');
      right(girl);
    };
    listen(this.node, { release: dry });
  }
}
