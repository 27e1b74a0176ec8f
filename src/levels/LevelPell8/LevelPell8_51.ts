import { call, jumpTo, moveTo, sequence } from '../../engine/actions.ts';
import { display, level, Node, once, overlap, right, tap, unlisten, wrong } from '../../level/words.ts';

/** The trap is set, but the rabbit has to be on its way beneath it when the box falls. */
export class LevelPell8_51 extends level({ cap: Node, box: Node, inside: Node, branch: Node, rabbit: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { cap, box, branch, rabbit } = this;
    let closed = false;
    const arrived = call(() => wrong(cap));
    const goOn = call(() => {
      const way = closed ? jumpTo(1, cap.x, cap.y, 200) : moveTo(4, cap.x, cap.y);
      rabbit.run(sequence(way, arrived));
    });
    const run = once(() => {
      // On its way it lies in front of the trap, and keeps no finger from that.
      unlisten(rabbit);
      rabbit.run(sequence(moveTo(1, branch.x - 150, branch.y - 20), goOn));
    });
    tap([cap, rabbit], run);

    const close = once(event => {
      closed = true;
      branch.active = false;
      const caught = overlap(rabbit, this.inside);
      display(box, caught ? 'caught' : 'box_2');
      // Too early, and nothing can stop the rabbit any more: so it comes and hops over.
      if (!caught) return run(event);
      rabbit.stop();
      rabbit.active = false;
      right(event, 1.55);
    });
    tap(box, close);
  }
}
