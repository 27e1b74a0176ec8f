import { call, moveBy, sequence, wobble } from '../../engine/actions.ts';
import {
  display,
  displayFor,
  drag,
  forAWhile,
  goHome,
  level,
  Node,
  nothing,
  overlap,
  press,
  right,
  stayAt,
  type TouchEvent,
  tap,
  touching,
  wield,
  wrong,
} from '../../level/words.ts';

/** Where the tiger walks, as the fox sees it. */
const BESIDE = { x: 90, y: -13 };

/** No wolf stops a fox who walks beside a tiger. */
export class LevelSorrel18_25 extends level({
  boy: Node,
  chicken: Node,
  fox: Node,
  tiger: Node,
  wolf: Node,
  bt: Node,
}) {
  openTouch() {
    const { boy, chicken, fox, tiger, wolf, bt } = this;
    let isGuarded = false;

    const caught = call(() => wrong(this.node));
    const chase = () => {
      display(fox, 'fleeing');
      wolf.run(moveBy(0.7, -350, 0));
      fox.run(sequence(moveBy(0.7, -350, 0), caught));
    };
    const walk = () => {
      display(wolf, 'afraid');
      display(fox, 'proud');
      fox.run(moveBy(0.5, 240, 0));
      right(this.node);
    };
    const setOut = () => (isGuarded ? walk() : forAWhile(0.8, [wolf, fox], chase));
    tap(bt, setOut, { at: 'start' });

    /** He fears the tiger only as long as it stands there. */
    const frighten = (event: TouchEvent) => {
      if (overlap(tiger, wolf)) displayFor(0.7, wolf, 'afraid');
      wrong(event);
    };
    const accompany = () => {
      isGuarded = true;
      fox.adopt(tiger);
      stayAt(tiger, BESIDE, 0.1);
      goHome(fox);
      // Whoever wants to lead them home by hand sees what they wait for.
      bt.run(wobble(0.6, 4, 2));
    };
    drag([tiger, fox], touching(tiger, fox), accompany, { miss: frighten });
    wield([chicken, boy], nothing, { miss: wrong });
    press(wolf, wrong);
  }
}
