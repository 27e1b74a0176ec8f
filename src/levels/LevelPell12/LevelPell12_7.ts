import {
  between,
  drag,
  eachFrame,
  goHome,
  goTo,
  isHome,
  level,
  Node,
  pan,
  puzzled,
  right,
  stir,
  tap,
} from '../../level/words.ts';

/** So many pixels off, and the shadow still finds its owner. */
const NEAR = 45;

/** One sees her only where her shadow falls on her. Beyond the edge stands another one, of snow. */
export class LevelPell12_7 extends level({
  mainLayer: Node,
  mask_1: Node,
  mask_2: Node,
  girl_1: Node,
  girl_2: Node,
  girl_3: Node,
}) {
  openTouch() {
    const { mainLayer, girl_1, girl_2, girl_3 } = this;
    pan(mainLayer, { within: between({ xMin: 0, xMax: 360 }) });

    const hiding = new Set([girl_1, girl_2]);
    // Who only moves the picture along sees nothing of them yet.
    eachFrame(() => {
      for (const girl of hiding) {
        girl.active = !isHome(girl_3);
        goTo(girl, girl_3, 0);
      }
    });
    // Where the footprints end one hears of her: her shadow stirs.
    tap([this.mask_1, this.mask_2], () => stir(girl_3), { shared: true });
    // Her feet belong there; but whoever lays the middle of her shadow on the footprints has found the place as well.
    const lowest = -girl_3.height / 2 - NEAR;
    const meets = () => [...hiding].find(({ x, y }) => Math.abs(x) < NEAR && y < NEAR && y > lowest);
    drag(girl_3, meets, (event, girl) => {
      hiding.delete(girl);
      goTo(girl, { x: 0, y: 0 }, 0.12);
      if (girl === girl_2) {
        puzzled(girl);
        return goHome(girl_3, 0.12);
      }
      girl_3.active = false;
      right(event, 1.5);
    });
  }
}
