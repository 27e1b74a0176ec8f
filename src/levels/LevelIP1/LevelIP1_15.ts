import {
  anywhere,
  display,
  drag,
  goHome,
  goTo,
  inSight,
  isHome,
  isSeen,
  level,
  Node,
  press,
  right,
  settle,
  swipe,
  undisturbed,
  wrong,
} from '../../level/words.ts';

/** The guards let in whoever wears gold, as they do. In the sun his cloak does look like gold. */
export class LevelIP1_15 extends level({
  tribal: Node,
  sun: Node,
  cloud: Node,
  soldiers1: Node,
  soldiers2: Node,
  stone: Node,
  boy: Node,
}) {
  openTouch() {
    const { tribal, sun, cloud, soldiers1, soldiers2, stone, boy } = this;
    const guards = [soldiers1, soldiers2];
    let isGold = false;
    settle(boy);
    press([tribal, stone, ...guards], wrong);

    const wait = () => display(boy, isGold ? 'boy2_1' : 'boy1_1');
    const shine = () => {
      isGold = isSeen(sun, cloud);
      if (isHome(boy)) wait();
    };
    // Whether the cloud goes or the sun comes out from behind it.
    drag([cloud, sun], anywhere, shine, inSight);

    const enter = undisturbed((_, over) => {
      display(boy, isGold ? 'boy2_2' : 'boy1_2');
      goTo(boy, { x: tribal.x, y: boy.y }, 0);
      if (isGold) return right(boy);
      wrong(boy);
      for (const guard of guards) display(guard, 'soldiers2');
      this.after(0.8, () => {
        wait();
        for (const guard of guards) display(guard, 'soldiers1');
        goHome(boy, 0);
        this.after(0.3, over);
      });
    });
    swipe(boy, 'left', enter);
  }
}
