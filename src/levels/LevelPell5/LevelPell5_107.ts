import { moveBy } from '../../engine/actions.ts';
import {
  type Act,
  between,
  display,
  drag,
  forAWhile,
  goHome,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  press,
  pull,
  right,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

const DUSK = '#a39dc0';

/** She minds the ice cream with both eyes; but hens go to sleep as soon as it is dark. */
export class LevelPell5_107 extends level({
  role: Node,
  role_2: Node,
  lamp_2: Node,
  icecream_2: Node,
  mask: Node,
}) {
  openTouch() {
    const { role, role_2: hen, lamp_2: lamp, icecream_2: icecream, mask } = this;
    const hide = () =>
      forAWhile(0.5, [icecream, hen], () => {
        icecream.active = false;
        display(hen, 'cross');
      });
    const take: Act = event => {
      icecream.active = false;
      display(role, 'happy');
      goHome(role);
      right(event);
    };
    press([role, hen], wrong);
    tap(icecream, event => (mask.active ? take : inTurn(wrong, hide))(event));

    const rest = lamp.y;
    const putOut = () => {
      unlisten(lamp);
      for (const each of [role, hen]) unlisten(each);
      display(lamp, 'lamp_1');
      lamp.run(moveBy(0.15, 0, 40));
      display(hen, 'asleep');
      mask.active = true;
      // They stand before the dark, but not in the light.
      for (const each of [role, icecream]) each.color = DUSK;
      // He may also go there himself.
      drag(role, onto(icecream), take, { miss: nothing });
    };
    pull(lamp, {
      along: 'y',
      within: between({ yMin: rest - 60, yMax: rest }),
      moved: () => lamp.y <= rest - 10 && putOut(),
    });
    tap(lamp, putOut, { at: 'end', still: true });
  }
}
