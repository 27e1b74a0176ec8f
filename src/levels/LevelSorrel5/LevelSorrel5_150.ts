import { type Act, Alarm, display, knock, level, Node, right, stir, wrong } from '../../level/words.ts';

/** Whichever door one knocks on first holds. The other one does not. */
export class LevelSorrel5_150 extends level({ door1: Node, door2: Node }) {
  openTouch() {
    const doors = [this.door1, this.door2];
    let weak: Node | undefined;
    const test: Act = event => {
      if (event.current !== weak) {
        weak ??= doors.find(door => door !== event.current);
        return wrong(event);
      }
      display(weak, 'doorBroken');
      right(event);
    };
    const alarm = new Alarm();
    for (const door of doors) knock(door, 3, test, { repeat: true, alarm, counted: taps => taps && stir(door) });
  }
}
