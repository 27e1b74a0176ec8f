import { call, easeOut, moveTo, scaleTo, sequence } from '../../engine/actions.ts';
import { display, level, Node, overlap, press, right, solved, wield, wrong } from '../../level/words.ts';

/** Two clouds that bump into each other rain until the tortoise can swim across. */
export class LevelPell8_81 extends level({
  tortoise_1: Node,
  strawberry: Node,
  rain: Node,
  water: Node,
  mountain_1: Node,
  mountain_2: Node,
  cloud_1: Node,
  cloud_2: Node,
}) {
  openTouch() {
    const { tortoise_1: tortoise, cloud_1, cloud_2 } = this;
    // Neither the strawberry nor the mountains come to him.
    press([this.strawberry, this.mountain_1, this.mountain_2], wrong);
    const arrive = () => {
      this.strawberry.active = false;
      display(tortoise, 'tortoise_3');
      right(tortoise);
    };
    const pour = () => {
      solved();
      for (const cloud of [cloud_1, cloud_2]) display(cloud, 'cloud_grey');
      this.rain.x = (cloud_1.x + cloud_2.x) / 2;
      this.rain.active = true;
      this.water.active = true;
      this.water.run(scaleTo(0.8, 1, 1, easeOut));
      display(tortoise, 'tortoise_2');
      tortoise.run(sequence(moveTo(2, this.mountain_2.x, tortoise.y), call(arrive)));
    };
    const bump = () => overlap(cloud_1, cloud_2) && pour();
    wield([tortoise, cloud_1], bump, { within: ({ x }) => x < cloud_2.x });
    wield(cloud_2, bump);
  }
}
