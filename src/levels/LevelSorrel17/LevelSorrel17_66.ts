import { fadeIn, moveTo, sequence, turnTo, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  goTo,
  halfRight,
  inSight,
  isHidden,
  level,
  Node,
  overlap,
  press,
  right,
  scaled,
  solved,
  type TouchEvent,
  tap,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** Without the sun the river freezes, and Santa walks across it to his hat. */
export class LevelSorrel17_66 extends level({
  cloud: Node,
  hat: Node,
  peak: Node,
  river1: Node,
  river2: Node,
  santa: Node,
  stone1: Node,
  stone2: Node,
  sun: Node,
}) {
  openTouch() {
    const { cloud, hat, peak, river1, santa, stone1, stone2, sun } = this;
    tapDecoy(stone1, stone2, river1);
    press(hat, wrong);
    const stumble = (event: TouchEvent) => {
      if (santa.running()) return;
      wrong(event);
      santa.run(sequence(turnTo(0.4, 70), wait(0.3), turnTo(0, 0)));
    };
    tap(santa, stumble, { at: 'release' });
    drag(
      cloud,
      () => isHidden(sun, cloud),
      () => {
        goTo(cloud, { x: sun.x, y: cloud.y });
        this.freeze();
      },
      {
        ...inSight,
        along: 'x',
        back: 'never',
        // Who has covered a part of it is on the right way.
        miss: event => (overlap(cloud, sun) ? halfRight : wrong)(event),
      },
    );
    const isBehind = (cover: Node) => overlap(scaled(sun.worldBox, 0.3), cover);
    drag(
      sun,
      () => [cloud, peak].find(isBehind),
      (_, cover) => {
        goTo(sun, cover);
        this.freeze();
      },
    );
  }

  private freeze() {
    const { cloud, hat, river2, santa } = this;
    solved();
    river2.active = true;
    river2.opacity = 0;
    river2.run(fadeIn(0.3));
    santa.stop();
    santa.rotation = 0;
    santa.run(sequence(wait(0.3), moveTo(0.7, hat.x, santa.y)));
    this.after(1, () => {
      hat.active = false;
      display(santa, 'dressed');
      display(cloud, 'pleased');
      right({ x: santa.x, y: santa.y + santa.height / 2 }, 2);
    });
  }
}
