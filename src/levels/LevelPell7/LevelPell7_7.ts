import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  type Act,
  click,
  display,
  inTurn,
  isCutOff,
  level,
  listen,
  Node,
  nothing,
  OneFinger,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** How high the barbell lies, how high one finger lifts it, and how high two do. */
const [KNEES, BELLY, OVERHEAD] = [50, 100, 200];
/** From here on she can stretch her arms. */
const BROW = 150;

/** Too heavy for one finger, but not for two. */
export class LevelPell7_7 extends level({ champion: Node, barbell: Node }) {
  openTouch() {
    const { champion, barbell } = this;
    let height = KNEES;
    const lift = ({ touch, touches }: TouchEvent) => {
      // Who lifts one of the two fingers first has put it where it is.
      if (touches.length < 2 && height >= BELLY) return;
      // Each finger that moves tells of it.
      const lifting = touches.filter(({ delta }) => delta.y).length || 1;
      const rise = touch.delta.y / barbell.parent!.scale / lifting;
      const most = touches.length > 1 ? OVERHEAD : BELLY;
      height = Math.max(1, Math.min(most - 1, height + rise));
      // It hardly gets past her chest, and then with a jerk into her raised hands.
      barbell.y = height > BROW ? OVERHEAD : Math.min(height, BELLY + (height - BELLY) / 4);
      display(champion, height > BROW ? 'overhead' : height > 75 ? 'halfway' : 'champion');
    };
    const letGo: Act = event => {
      if (height > BROW) {
        // Her fists close round the bar.
        champion.depth = 1;
        return right(event, 2);
      }
      display(champion, 'champion');
      const judge = isCutOff(event) ? nothing : wrong;
      barbell.run(
        sequence(
          moveTo(0.5, barbell.x, KNEES),
          call(() => judge(event)),
        ),
      );
    };
    // Whoever takes hold of it while it falls has caught it.
    const take = inTurn(click, () => {
      barbell.stop();
      height = barbell.y;
    });
    const reactions = { start: take, move: lift, release: letGo };
    listen(barbell.parent!, new OneFinger().only(reactions, 2), { fingers: 2 });
  }
}
