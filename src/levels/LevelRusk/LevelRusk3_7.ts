import {
  type Act,
  display,
  drag,
  goTo,
  level,
  Node,
  onto,
  press,
  right,
  settleAt,
  stir,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Two plates and one drumstick. The other one is the last word of the question. */
export class LevelRusk3_7 extends level({
  imageChickenLeg: Node,
  titleChickenLeg: Node,
  plate1: Node,
  plate2: Node,
  tiger1: Node,
  tiger2: Node,
}) {
  openTouch() {
    const { imageChickenLeg, titleChickenLeg, plate1, plate2, tiger1, tiger2 } = this;
    press([tiger1, tiger2, plate1, plate2], wrong);

    const lying = new Map([[imageChickenLeg, plate1]]);
    const emptyPlate = (leg: Node) => {
      const plate = onto(plate1, plate2)(leg);
      return plate && ![...lying.values()].includes(plate) && plate;
    };
    // The puzzled face stands where something is missing.
    const miss = () => wrong([plate1, plate2].find(plate => ![...lying.values()].includes(plate))!);
    const serve = (event: TouchEvent, plate: Node) => {
      const leg = event.current;
      lying.set(leg, plate);
      settleAt(leg, plate);
      goTo(leg, plate, 0);
      if (lying.size < 2) return miss();
      display(tiger1, 'tiger1_glad');
      display(tiger2, 'tiger2_glad');
      right(event);
    };
    const tap: Act = ({ current }) => {
      stir(current);
      miss();
    };
    drag([titleChickenLeg, imageChickenLeg], emptyPlate, serve, { tap, miss });
  }
}
