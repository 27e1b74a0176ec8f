import {
  display,
  dragDecoy,
  knock,
  level,
  Node,
  once,
  press,
  right,
  swipe,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Her photographs need the dark. The switch is broken and the remote flat, so the bulb has to go. */
export class LevelSorrel5_281 extends level({
  cellar: Node,
  bulb: Node,
  cracks: Node,
  bulbCheckNode: Node,
  light: Node,
  curtain: Node,
  remote: Node,
  girl: Node,
  photos: Node,
  brokenSwitch: Node,
}) {
  openTouch() {
    const { bulb, cracks, light, curtain } = this;
    const open = once(
      () => display(curtain, 'curtain2'),
      () => display(curtain, 'curtain3'),
    );
    swipe(curtain, 'left', open, { distance: 100 });
    dragDecoy(this.remote);
    press([this.girl, this.photos, this.brokenSwitch], wrong);
    const counted = (taps: number) => {
      light.opacity = 255 - 45 * taps;
      // The cracks outlast a pause: whoever tapped too slowly knows that this is the way.
      cracks.opacity = Math.max(cracks.opacity, 60 * taps);
    };
    const breakIt = (event: TouchEvent) => {
      cracks.active = light.active = false;
      display(bulb, 'bulb2');
      display(this.cellar, 'dark');
      display(this.girl, 'glad');
      right(event);
    };
    knock(this.bulbCheckNode, 5, breakIt, { within: 3, counted });
  }
}
