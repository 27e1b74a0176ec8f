import { between, display, drag, level, Node, onto, press, right, stayAt, wrong } from '../../level/words.ts';

/** Both raincoats look the same until it rains, and the hoods go up. */
export class LevelSorrel5_42 extends level({ flash: Node, cloud1: Node, cloud2: Node, girl1: Node, girl2: Node }) {
  private rains = false;

  openTouch() {
    const { cloud1, cloud2, girl1, girl2 } = this;
    const how = { within: between({ yMin: cloud1.y }), back: 'never' } as const;
    drag(cloud1, onto(cloud2), this.rain, how);
    drag(cloud2, onto(cloud1), this.rain, how);
    press(girl1, wrong);
    press(girl2, event => (this.rains ? right(event) : wrong(event)));
  }

  private rain = () => {
    const { flash, cloud1, cloud2, girl1, girl2 } = this;
    this.rains = true;
    for (const cloud of [cloud1, cloud2]) {
      display(cloud, 'cloud2');
      stayAt(cloud, cloud);
    }
    flash.moveTo((cloud1.x + cloud2.x) / 2, (cloud1.y + cloud2.y) / 2);
    flash.active = true;
    display(girl1, 'girl2');
    display(girl2, 'girl3');
  };
}
