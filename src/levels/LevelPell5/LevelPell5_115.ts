import {
  display,
  goHome,
  inSight,
  knock,
  level,
  Node,
  nothing,
  press,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** Paws lead into a castle without a door. It is of sand: who knocks often enough comes in. */
export class LevelPell5_115 extends level({ house: Node, dog: Node, girl: Node }) {
  openTouch() {
    const { house, dog, girl } = this;
    press(girl, wrong);
    wield(house, nothing, { ...inSight, miss: nothing });
    knock(
      house,
      5,
      event => {
        goHome(house, 0);
        this.after(0.3, () => {
          display(house, 'house_3');
          display(girl, 'glad');
          dog.active = true;
        });
        right(event, 1.55);
      },
      { within: 0.5, counted: taps => taps > 1 && display(house, 'house_2') },
    );
  }
}
