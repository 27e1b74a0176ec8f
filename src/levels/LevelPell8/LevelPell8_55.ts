import {
  display,
  displayFor,
  dragDecoy,
  level,
  Node,
  overlap,
  right,
  type TouchEvent,
  tap,
  wield,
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
      const peep = (event: TouchEvent) => {
        displayFor(1, door, 'dark');
        wrong(event);
      };
      const leave = (event: TouchEvent) => {
        display(door, 'door_2');
        display(role, 'glad');
        right(event, 1.55);
      };
      tap(door, event => (door === exit ? leave(event) : peep(event)));
    }
    dragDecoy(role, stone);
    wield(candle, () => {
      exit = doors.find(door => overlap(flame, door));
      if (!exit) return;
      display(flame, 'candle_wind');
      for (const thing of [role, stone, candle]) thing.state.isNotMove = true;
    });
  }
}
