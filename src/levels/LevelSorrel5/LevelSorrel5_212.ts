import {
  type Act,
  display,
  drag,
  fading,
  forAWhile,
  goHome,
  isHome,
  isOn,
  level,
  Node,
  nothing,
  onceIn,
  onto,
  press,
  right,
  rub,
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
    const { boyCheckNode, man, mud, girl, girlCheckNode, fight } = this;
    press(girl, wrong);
    const clean = () => {
      goHome(boyCheckNode, 0);
      mud.active = false;
      display(man, 'man2');
      display(girl, 'glad');
      right(man);
    };
    const startFight = () => {
      goHome(boyCheckNode, 0);
      forAWhile(1, [boyCheckNode, fight], () => {
        boyCheckNode.active = false;
        fight.active = true;
      });
    };
    // One finger only rubs him. Of two, each is lifted, but he was carried once.
    const miss = onceIn(0.2, event => isHome(boyCheckNode) || wrong(event));
    drag(boyCheckNode, onto(girlCheckNode), startFight, { fingers: 2, within: whollyInArea(), miss });
    // Whom one finger pulls over to the tent stays where he is: so she says what she minds.
    const pulled: Act = event => !event.touch.spent && isOn(event, girlCheckNode) && wrong(event);
    rub(boyCheckNode, 10, clean, { counted: fading(mud, 20), tap: nothing, pulled });
  }
}
