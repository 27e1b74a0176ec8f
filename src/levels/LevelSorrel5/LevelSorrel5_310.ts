import {
  animate,
  between,
  display,
  dragDecoy,
  level,
  loose,
  Node,
  pan,
  press,
  right,
  wrong,
} from '../../level/words.ts';

/** The wire of the lamp ends behind the bed, and there must be its switch. */
export class LevelSorrel5_310 extends level({
  mainLayer: Node,
  blackLayer: Node,
  light: Node,
  bulb: Node,
  bed: Node,
  quilt: Node,
  sofa: Node,
  screwdriver: Node,
  bt1: Node,
  bt2: Node,
}) {
  openTouch() {
    const { mainLayer, blackLayer, bulb, bed, quilt, bt1, bt2 } = this;
    pan(mainLayer, { within: between({ xMin: -350, xMax: 0 }) });
    dragDecoy(this.screwdriver, this.sofa);
    press([this.light, bulb], wrong);
    // From wall to wall.
    loose(bed, { along: 'x', within: between({ xMin: bed.x, xMax: 440 }) });
    // Another switch, far away, only rocks whoever sleeps there.
    let rocks = false;
    press(bt1, () => {
      rocks = !rocks;
      display(bt1, rocks ? 'btOff' : 'btOn');
      if (rocks) animate(quilt, ['quilt1', 'quilt2'], 0.2, { wrapMode: 'loop' });
      else display(quilt, 'quilt1');
    });
    press(bt2, event => {
      display(bt2, 'btOff');
      display(bulb, 'bulb1');
      display(quilt, 'awake');
      blackLayer.active = false;
      right(event);
    });
  }
}
