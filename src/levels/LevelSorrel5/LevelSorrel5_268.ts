import {
  display,
  forAWhile,
  level,
  listen,
  Node,
  press,
  right,
  spreading,
  standsOnHead,
  tilt,
  turnAlong,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** Nobody can lift the bin; but whoever holds the phone can tip it out. Two fingers find out who lives in it. */
export class LevelSorrel5_268 extends level({
  binNode: Node,
  box: Node,
  rubbish: Node,
  can: Node,
  box3: Node,
  box4: Node,
  boxLayer: Node,
  man: Node,
}) {
  openTouch() {
    const { binNode, box, rubbish, can } = this;
    press([box, this.box3, this.box4, rubbish], wrong);
    listen(box, { move: spreading(() => this.lookInside()) }, { fingers: 2 });
    tilt(standsOnHead, () => {
      vibrate();
      display(box, 'box2');
      rubbish.active = false;
      can.active = true;
      display(this.man, 'glad');
      right(binNode);
      turnAlong(binNode, 180);
    });
  }

  private lookInside() {
    const { binNode, boxLayer } = this;
    forAWhile(3, [binNode, boxLayer], () => {
      boxLayer.active = true;
      binNode.active = false;
    });
  }
}
