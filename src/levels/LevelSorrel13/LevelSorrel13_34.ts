import { drag, dragDecoy, level, Node, nothing, right, takenOff, tap, wrong } from '../../level/words.ts';

/** Nothing makes the world as hazy as taking off one's glasses. */
export class LevelSorrel13_34 extends level({
  boy: Node,
  girl: Node,
  glasses: Node,
  heart: Node,
  candle: Node,
  fan: Node,
  magnifying: Node,
  blackLayer: Node,
}) {
  openTouch() {
    const { boy, girl, glasses, heart, blackLayer } = this;
    dragDecoy(this.candle, this.fan, this.magnifying);
    tap([boy, girl], wrong, { at: 'release' });
    const blur = () => {
      for (const haze of [blackLayer, heart]) haze.active = true;
      glasses.active = false;
      right(boy);
    };
    drag(glasses, takenOff, blur, { miss: nothing });
  }
}
