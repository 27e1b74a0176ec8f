import { display, drag, goTo, level, Node, right, touching } from '../../level/words.ts';

/** Where two clouds meet, it rains. */
export class LevelPell5_156 extends level({
  cloud_1: Node,
  cloud_2: Node,
  rain: Node,
  crow: Node,
  water_1: Node,
  water_3: Node,
}) {
  openTouch() {
    const { cloud_1, cloud_2, crow, water_1 } = this;
    const rainOn = () => {
      // They drift over the bottle, wherever they have met.
      for (const [cloud, x] of [[cloud_1, -150] as const, [cloud_2, 10] as const]) {
        display(cloud, 'raining');
        goTo(cloud, { x, y: 190 });
      }
      this.rain.active = true;
      this.water_3.active = true;
      display(crow, 'drinking');
      right(water_1, 1.5);
    };
    drag([cloud_1, cloud_2, crow, water_1], touching(cloud_1, cloud_2), rainOn);
  }
}
