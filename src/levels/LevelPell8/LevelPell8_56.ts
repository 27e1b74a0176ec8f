import { moveTo } from '../../engine/actions.ts';
import { display, level, Node, right, settle, tap, wrong } from '../../level/words.ts';

/** Wolf, sheep and cabbage cross the river on a raft that sails by itself and carries one of them. */
export class LevelPell8_56 extends level({ bamboo_raft: Node, sheep: Node, wolf: Node, cabbage: Node }) {
  openTouch() {
    const { bamboo_raft: raft, sheep, wolf, cabbage } = this;
    const all = [sheep, wolf, cabbage];
    const food = new Map([
      [wolf, sheep],
      [sheep, cabbage],
    ]);
    /** What has come over to the left side. */
    const over = new Set<Node>();
    let passenger: Node | undefined;
    let busy = false;
    settle(...all);

    /** Puts it on the raft, and ashore whoever was there. */
    const board = (next?: Node) => {
      if (passenger) {
        const { x, y } = passenger.state.startPos!;
        passenger.moveTo(over.has(passenger) ? -x : x, y);
      }
      passenger = next;
      next?.moveTo(raft.x, raft.y + 12 + next.height / 2);
    };
    const ashore = (left: boolean) => all.filter(thing => thing !== passenger && over.has(thing) === left);
    const isPeaceful = (bank: Node[]) => bank.length !== 2 || !bank.some(thing => bank.includes(food.get(thing)!));

    tap(all, event => {
      const { current } = event;
      if (busy || over.has(current) !== over.has(raft)) return;
      const last = passenger;
      board(current === last ? undefined : current);
      if (ashore(true).length === all.length) {
        for (const thing of all) display(thing, `${thing.name}_glad`);
        return right(event, 1.55);
      }
      if (isPeaceful(ashore(true)) && isPeaceful(ashore(false))) return;
      busy = true;
      wrong(event);
      this.after(0.5, () => {
        busy = false;
        board(last);
      });
    });

    const sail = () => {
      if (busy) return;
      busy = true;
      const aboard = passenger ? [raft, passenger] : [raft];
      const x = -raft.x;
      for (const thing of aboard) thing.run(moveTo(2, x, thing.y));
      this.after(2, () => {
        busy = false;
        for (const thing of aboard) if (!over.delete(thing)) over.add(thing);
      });
    };
    tap(raft, sail);
  }
}
