import { type Act, almost, display, drag, goTo, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** The bucket is empty, and the only water far and wide is a word of the prompt. */
export class LevelPell5_155 extends level({ waterLab: Node, bucket: Node, water: Node, fire: Node, camper: Node }) {
  openTouch() {
    const { waterLab, bucket, water, fire, camper } = this;
    press([fire, bucket, camper], wrong);
    const pour: Act = event => {
      bucket.children[0].add(waterLab);
      waterLab.moveTo(0, 0);
      goTo(bucket, { x: -90, y: 210 }, 0);
      bucket.rotation = 90;
      water.active = true;
      display(camper, 'relieved');
      this.after(0.8, () => display(fire, 'out'));
      right(event, 2);
    };
    // Whoever throws it straight at the fire has found the water as well.
    drag(waterLab, onto(bucket, fire), pour, { tap: almost(waterLab) });
  }
}
