import {
  display,
  drag,
  goTo,
  inArea,
  inTurn,
  level,
  Node,
  nothing,
  press,
  right,
  takenOff,
  wield,
  wrong,
} from '../../level/words.ts';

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
    const lieDown = () => {
      if (!takenOff(clothe)) return;
      display(clothe, 'dropped');
      goTo(clothe, { x: clothe.x, y: body.y });
    };
    wield(clothe, nothing, { within: inArea, back: 'never', miss: inTurn(wrong, lieDown) });
    const isOutOfTheWay = () => pole.y > cloud.y + cloud.height / 2 || pole.y < body.y - body.height / 2;
    const cool = () => {
      display(body, 'cool');
      rain2.active = true;
      right(body);
    };
    drag(pole, isOutOfTheWay, cool, { along: 'y' });
  }
}
