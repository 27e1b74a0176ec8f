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
  rub,
  type TouchEvent,
  wield,
  wrong,
} from '../../level/words.ts';

/** What the castle looks like after so many knocks in a row; whoever pauses sees the sand close again. */
const cracked = ['house_1', 'crack', 'crack', 'cracks', 'house_2', 'house_2'];

/** Paws lead into a castle without a door. It is of sand: who knocks or scrapes often enough comes in. */
export class LevelPell5_115 extends level({ house: Node, dog: Node, girl: Node }) {
  openTouch() {
    const { house, dog, girl } = this;
    const counted = (times: number) => display(house, cracked[times]);
    const collapse = (event: TouchEvent) => {
      goHome(house, 0);
      this.after(0.3, () => {
        display(house, 'house_3');
        display(girl, 'glad');
        dog.active = true;
      });
      right(event, 1.55);
    };
    press(girl, wrong);
    wield(house, nothing, { ...inSight, miss: nothing });
    knock(house, 5, collapse, { counted });
    rub(house, 5, collapse, { tap: nothing });
  }
}
