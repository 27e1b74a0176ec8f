import { call, moveBy, sequence } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  type Act,
  between,
  boxesMeet,
  display,
  drag,
  goHome,
  goTo,
  isHome,
  level,
  Node,
  nothing,
  OneFinger,
  press,
  right,
  scaled,
  settle,
  solved,
  tap,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** Down here the cloud stays where it is left, behind the trees; higher up the wind takes it home. */
const CLOUD_MAX_Y = -100;

/** The apples hang over an abyss. Whoever picks one needs something soft below. */
export class LevelSorrel17_28 extends level({ appleArr: [Node], cloud: Node, girl: Node, tree1: Node }) {
  private appleIsDrop = 0;
  private appleCount = 0;
  private guard = new OneFinger();

  openTouch() {
    const { appleArr, cloud, girl, guard } = this;
    const inAir = between({});
    settle(...appleArr);
    tapDecoy(this.tree1);
    press(girl, wrong);
    drag(cloud, () => cloud.y < CLOUD_MAX_Y, nothing, {
      guard,
      miss: nothing,
      within: (place, node) => !this.appleIsDrop && inAir(place, node),
      moved: () => (cloud.depth = cloud.y < CLOUD_MAX_Y ? -1 : 1),
    });
    const pick: Act = ({ current: apple }) => {
      if (!guard.touch && isHome(apple)) this.drop(apple);
    };
    tap(appleArr, pick, { at: 'release' });
  }

  private drop(apple: Node) {
    const { cloud } = this;
    const depth = apple.y + AREA.height / 2 + 2 * apple.height;
    const fall = (way: number) => moveBy((1.2 * way) / depth, 0, -way);
    const { x, y, width, height } = apple.worldBox;
    const below = { x, y: 0, width, height: y + height };
    if (boxesMeet(below, scaled(cloud.worldBox, 0.6, 1))) {
      const land = call(() => this.deliver(apple));
      solved();
      return apple.run(sequence(fall(Math.max(0, apple.y - cloud.y)), land));
    }
    const gone = call(() => {
      this.appleIsDrop--;
      this.appleCount++;
      this.checkResult();
    });
    this.appleIsDrop++;
    apple.run(sequence(fall(depth), gone));
  }

  /** When the last one is gone, new ones have grown. */
  private checkResult() {
    const { appleArr } = this;
    if (this.appleCount < appleArr.length) return;
    this.appleCount = 0;
    for (const apple of appleArr) goHome(apple, 0);
  }

  private deliver(apple: Node) {
    const { cloud, girl } = this;
    right(cloud);
    // It comes round the tree with it.
    cloud.depth = 1;
    cloud.adopt(apple);
    // Wherever it has landed, it rolls into the middle.
    goTo(apple, { x: 0, y: apple.y });
    goTo(cloud, { x: -70, y: -280 }, 0.6);
    display(girl, 'happy');
  }
}
