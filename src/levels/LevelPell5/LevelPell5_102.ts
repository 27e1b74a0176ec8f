import { decoy, display, drag, level, Node, right, touching } from '../../level/words.ts';

/** One glass is too hot, the other too cold: poured together they are just right. */
export class LevelPell5_102 extends level({ role: Node, water_1: Node, water_2: Node, water_3: Node }) {
  openTouch() {
    const { role, water_1, water_2, water_3 } = this;
    decoy(role);
    drag([water_1, water_2], touching(water_1, water_2), event => {
      water_1.active = water_2.active = false;
      water_3.active = true;
      display(role, 'refreshed');
      right(event);
    });
  }
}
