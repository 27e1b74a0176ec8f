import {
  animate,
  display,
  forAWhile,
  inTurn,
  level,
  Node,
  once,
  onceIn,
  press,
  right,
  tap,
  wrong,
  zoom,
} from '../../level/words.ts';

/** Against a pillow of that size only somebody bigger can win: so he grows, or the other one shrinks. */
export class LevelSorrel5_362 extends level({
  boy: Node,
  boyCheckNode: Node,
  pantsCheckNode: Node,
  boy2: Node,
  man: Node,
}) {
  openTouch() {
    const { boy, boyCheckNode, pantsCheckNode, man } = this;
    const hitchUp = once(() => animate(boy, ['boy2', 'boy3'], 0.4));
    tap(pantsCheckNode, inTurn(hitchUp, wrong));
    // However often somebody taps while the pillow still flies, it counts once.
    const count = onceIn(1, wrong);
    press(
      [boyCheckNode, man],
      inTurn(() => this.getHit(), count),
    );
    const win = () => {
      display(boy, 'boy3');
      display(man, 'man3');
      right(this.node);
    };
    for (const by of [boyCheckNode, pantsCheckNode]) zoom(boy, { by, least: 1, most: 1.8, until: 1.7, zoomed: win });
    zoom(man, { least: 0.4, until: 0.45, zoomed: win });
  }

  private getHit() {
    const { boy, boy2, man } = this;
    forAWhile(1, [boy, boy2, man], () => {
      boy.active = false;
      boy2.active = true;
      display(man, 'man2');
    });
  }
}
