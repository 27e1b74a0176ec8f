import {
  between,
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

/** It rains on the awning, not on her: one of the two has to get past the other. */
export class LevelSorrel5_74 extends level({
  pole: Node,
  cloud: Node,
  rain1: Node,
  rain2: Node,
  body: Node,
  clothe: Node,
}) {
  openTouch() {
    const { pole, cloud, rain1, rain2, body, clothe } = this;
    press([rain1, body], wrong);
    const lieDown = () => {
      if (!takenOff(clothe)) return;
      display(clothe, 'dropped');
      goTo(clothe, { x: clothe.x, y: body.y });
    };
    wield(clothe, nothing, { within: inArea, back: 'never', miss: inTurn(wrong, lieDown) });
    const isOutOfTheWay = () => pole.y > cloud.y + cloud.height / 2 || pole.y < body.y - body.height / 2;
    const cool = () => {
      display(body, 'cool');
      right(body);
    };
    const pour = () => {
      rain2.active = true;
      cool();
    };
    drag(pole, isOutOfTheWay, pour, { along: 'y' });
    // Or the cloud comes down to her, with its rain.
    const { y } = rain1;
    const descend = () => {
      goTo(cloud, { x: 0, y: pole.y - 55 });
      goTo(rain1, { x: 0, y: pole.y - 145 });
      cool();
    };
    drag(rain1, () => cloud.y < pole.y, descend, { by: cloud, along: 'y', within: between({ yMax: y }) });
  }
}
