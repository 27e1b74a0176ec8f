import { call, moveTo, sequence, wait } from '../../engine/actions.ts';
import { Sprite } from '../../engine/sprite.ts';
import { display, drag, inArea, level, Node, nothing, right, tap, wrong } from '../../level/words.ts';

/** A helicopter flies to and fro; only right above the child does it let down its ladder. */
export class LevelSorrel17_17 extends level({ airplane: Node, boy: Node, sea: Node, shark: Node }) {
  openTouch() {
    const { airplane, boy, sea, shark } = this;
    const isAboveBoy = () => airplane.x >= 70 && airplane.x <= 202;
    tap([sea, boy, shark], wrong, { at: 'release' });
    drag(
      airplane,
      isAboveBoy,
      () => {
        airplane.state.isNotMove = true;
        right(airplane);
        this.letDownLadder();
        const climb = call(() => display(boy, 'saved'));
        boy.run(sequence(wait(0.5), climb, moveTo(0.4, airplane.x, -78)));
        display(shark, 'hungry');
      },
      { along: 'x', within: inArea, back: 'never', miss: nothing },
    );
  }

  /** The picture shows more and more of what hangs below. */
  private letDownLadder() {
    const ladder = this.airplane.get(Sprite)!;
    this.every(0.02, () => {
      ladder.fillStart = Math.max(0, ladder.fillStart - 0.02);
    });
  }
}
