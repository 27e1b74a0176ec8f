import {
  display,
  displayFor,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  onto,
  overlap,
  right,
  stayAt,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';

/** All doors look the same, but where there is a way out there is a draught, and a flame feels it. */
export class LevelPell8_55 extends level({ doors: Node, role: Node, stone: Node, candle_2: Node }) {
  openTouch() {
    const { role, stone, candle_2: candle } = this;
    const doors = this.doors.children;
    const [flame] = candle.children;
    let exit: Node | undefined;
    const leave = (event: TouchEvent) => {
      display(exit!, 'door_2');
      display(role, 'glad');
      right(event, 1.55);
    };
    for (const door of doors) {
      const peep = (event: TouchEvent) => {
        displayFor(1, door, 'dark');
        wrong(event);
      };
      tap(door, event => (door === exit ? leave(event) : peep(event)));
    }
    // Once the way out is known, she may also be led there.
    const isLedOut = () => exit && overlap(role, exit);
    const step = (event: TouchEvent) => {
      goTo(role, { x: exit!.x, y: -40 });
      leave(event);
    };
    drag(role, isLedOut, step, { miss: event => exit || wrong(event) });
    dragDecoy(stone);
    const before = () => onto(...doors)(flame);
    drag(candle, before, (_event, door) => {
      exit = door;
      display(flame, 'candle_wind');
      // On the floor, where nobody sits in its light.
      stayAt(candle, { x: 0.7 * door.x, y: -225 });
      stone.state.isNotMove = true;
    });
  }
}
