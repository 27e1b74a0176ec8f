import { decoy, display, goTo, level, Node, right, takenOff, wield } from '../../level/words.ts';

/** Nothing can be hidden from Grandma's eyes. From her glasses, it can. */
export class LevelPell8_79 extends level({ people: Node, glasses: Node, sweets: Node }) {
  openTouch() {
    const { people, glasses, sweets } = this;
    decoy(sweets, people);
    wield(glasses, event => {
      if (!takenOff(glasses)) return;
      goTo(glasses, { x: -176, y: -186 }, 0.4);
      display(people, 'people_2');
      display(sweets, 'sweets_2');
      right(event, 2);
    });
  }
}
