import {
  between,
  display,
  drag,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  stayAt,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** What glows in the dark needs the dark: something has to hang over the window. */
export class LevelSorrel5_187 extends level({
  room: Node,
  bed: Node,
  stickers: Node,
  windowSpr: Node,
  pane: Node,
  painting: Node,
  quilt: Node,
  blackLayer: Node,
}) {
  openTouch() {
    const { bed, windowSpr, pane, painting, quilt } = this;
    // The sun can't be pulled out of the window, nor anything to where it's dark.
    press([bed, this.stickers, windowSpr], wrong);
    const darken = (cover: Node) => {
      stayAt(cover, windowSpr, 0.5);
      display(this.room, 'dim');
      this.blackLayer.active = true;
      display(bed, 'amazed');
      right(windowSpr, 1.8);
    };
    drag(painting, onto(pane), () => darken(painting), { within: whollyInArea() });
    // Wherever it is left, one can take hold of it again.
    const inSight = between({ yMin: quilt.y, yMax: 220 });
    drag(quilt, onto(pane), () => darken(quilt), { within: inSight, back: 'never', miss: nothing });
  }
}
