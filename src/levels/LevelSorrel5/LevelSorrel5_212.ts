import {
  display,
  drag,
  fading,
  forAWhile,
  goHome,
  level,
  Node,
  nothing,
  onto,
  right,
  rub,
  tap,
  undisturbed,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** Nobody gets into her tent with so much mud on him. Whoever pushes his way in gets a pillow; so he has to be rubbed clean. */
export class LevelSorrel5_212 extends level({
  boyCheckNode: Node,
  man: Node,
  mud: Node,
  girl: Node,
  girlCheckNode: Node,
  fight: Node,
}) {
  openTouch() {
    const { boyCheckNode, man, mud, girl, fight } = this;
    tap(girl, wrong);
    const clean = () => {
      mud.active = false;
      display(man, 'man2');
      display(girl, 'glad');
      right(man);
    };
    rub(boyCheckNode, 10, clean, { anyWay: true, lasting: true, counted: fading(mud, 20), tap: nothing });

    const startFight = () =>
      forAWhile(1, () => {
        boyCheckNode.active = false;
        fight.active = true;
        return () => {
          goHome(boyCheckNode, 0);
          boyCheckNode.active = true;
          fight.active = false;
        };
      });
    // One finger only rubs him. Of two, each is lifted, but he was carried once.
    const miss = undisturbed((event, over) => {
      if (event.touch.spent) wrong(event);
      this.after(0.2, over);
    });
    drag(boyCheckNode, onto(this.girlCheckNode), startFight, { fingers: 2, within: whollyInArea(), miss });
  }
}
