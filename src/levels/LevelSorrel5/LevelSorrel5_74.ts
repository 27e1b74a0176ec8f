import { display, drag, inArea, level, Node, nothing, press, right, wield, wrong } from '../../level/words.ts';

/** It rains on the awning, not on her: that has to be above the cloud, or below her feet. */
export class LevelSorrel5_74 extends level({
  pole: Node,
  cloud: Node,
  rain1: Node,
  rain2: Node,
  body: Node,
  clothe: Node,
}) {
  openTouch() {
    const { pole, cloud, rain2, body, clothe } = this;
    press([cloud, this.rain1, body], wrong);
    wield(clothe, nothing, { within: inArea, back: 'never', miss: wrong });
    const isOutOfTheWay = () => pole.y > cloud.y + cloud.height / 2 || pole.y < body.y - body.height / 2;
    const cool = () => {
      display(body, 'cool');
      rain2.active = true;
      right(body);
    };
    drag(pole, isOutOfTheWay, cool, { along: 'y' });
  }
}
