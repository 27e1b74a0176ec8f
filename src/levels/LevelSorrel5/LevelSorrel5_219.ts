import {
  between,
  boxesMeet,
  click,
  display,
  drag,
  level,
  Node,
  nothing,
  press,
  right,
  touching,
  wrong,
} from '../../level/words.ts';

/** From here on the parasol keeps him dry. */
const SHELTER = 91;

/** Two small clouds make one that rains, and a wet thief forgets about the cake. */
export class LevelSorrel5_219 extends level({
  girl: Node,
  man: Node,
  cloud1: Node,
  cloud2: Node,
  cloud3: Node,
  cloudCheckNode: Node,
}) {
  openTouch() {
    const { man, cloud1, cloud2, cloud3 } = this;
    // Nor can the cake be carried off, or the parasol.
    press(this.girl, wrong);
    const sliding = { along: 'x', back: 'never' } as const;
    const sky = between({ xMin: cloud2.x, xMax: cloud1.x });
    drag([cloud1, cloud2], touching(cloud1, cloud2), () => this.gather(), { ...sliding, within: sky });

    const isWet = () => this.isRainedOn;
    const soak = () => this.showWin();
    // The rain may as well come to him as he to the rain.
    drag(cloud3, isWet, soak, { ...sliding, miss: nothing, within: between({ xMin: man.x, xMax: cloud1.x }) });
    drag(man, isWet, soak, {
      ...sliding,
      fingers: 2,
      within: between({ xMin: man.x, xMax: cloud1.x }),
      miss: event => {
        click();
        display(man, man.x >= SHELTER ? 'man2' : 'man1');
        wrong(event);
      },
    });
  }

  private gather() {
    const { cloud1, cloud2, cloud3 } = this;
    cloud1.active = cloud2.active = false;
    cloud3.active = true;
    if (this.isRainedOn) this.showWin();
  }

  private get isRainedOn() {
    const { man, cloud3, cloudCheckNode } = this;
    const middle = { ...man.worldPoint(), width: 0, height: 0 };
    return cloud3.active && man.x < SHELTER && boxesMeet(middle, cloudCheckNode);
  }

  private showWin() {
    const { girl, man } = this;
    display(man, 'man3');
    display(girl, 'relieved');
    right(man);
  }
}
