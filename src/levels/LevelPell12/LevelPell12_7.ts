import { between, drag, eachFrame, goHome, goTo, level, Node, pan, right } from '../../level/words.ts';

/** So many pixels off, and the shadow still finds its owner. */
const NEAR = 45;

/** One sees her only where her shadow falls on her. Beyond the edge stands another one, of snow. */
export class LevelPell12_7 extends level({ mainLayer: Node, girl_1: Node, girl_2: Node, girl_3: Node }) {
  openTouch() {
    const { mainLayer, girl_1, girl_2, girl_3 } = this;
    pan(mainLayer, { within: between({ xMin: 0, xMax: 360 }) });

    const hiding = new Set([girl_1, girl_2]);
    eachFrame(() => {
      for (const girl of hiding) goTo(girl, girl_3, 0);
    });
    const meets = () => [...hiding].find(({ x, y }) => Math.hypot(x, y) < NEAR);
    drag(girl_3, meets, (event, girl) => {
      hiding.delete(girl);
      goTo(girl, { x: 0, y: 0 }, 0.12);
      if (girl === girl_2) return goHome(girl_3, 0.12);
      girl_3.active = false;
      right(event, 1.5);
    });
  }
}
