import {
  display,
  displayFor,
  drag,
  dragDecoy,
  level,
  Node,
  onceIn,
  onto,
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
    for (const door of doors) {
      // Who taps twice has looked once.
      const peep = onceIn(1, event => {
        displayFor(1, door, 'dark');
        wrong(event);
      });
      const leave = (event: TouchEvent) => {
        display(door, 'door_2');
        display(role, 'glad');
        right(event, 1.55);
      };
      tap(door, event => (door === exit ? leave(event) : peep(event)));
    }
    dragDecoy(role, stone);
    const before = () => onto(...doors)(flame);
    drag(candle, before, (_event, door) => {
      exit = door;
      display(flame, 'candle_wind');
      // On the floor, where nobody sits in its light.
      stayAt(candle, { x: 0.7 * door.x, y: -225 });
      for (const thing of [role, stone]) thing.state.isNotMove = true;
    });
  }
}
