import {
  decoy,
  display,
  goTo,
  level,
  liesLeft,
  liesRight,
  Node,
  right,
  Shakes,
  tilt,
  vibrate,
} from '../../level/words.ts';

/** Nobody can push an iceberg over. But if the whole sea tips … */
export class LevelPell8_93 extends level({ mountain: Node, boy: Node }) {
  openTouch() {
    const { mountain, boy } = this;
    decoy(mountain, boy);
    // It is top-heavy: a rough sea will do.
    const shakes = new Shakes();
    tilt(
      reading => liesLeft(reading) || liesRight(reading) || shakes.enough(reading),
      () => {
        vibrate();
        display(mountain, 'wave');
        display(boy, 'swimmer');
        goTo(boy, mountain, 0.6);
        right(mountain, 2);
      },
    );
  }
}
