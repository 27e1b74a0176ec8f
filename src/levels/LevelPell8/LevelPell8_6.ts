import { call, easeIn, hide, moveTo, sequence, together, turnBy } from '../../engine/actions.ts';
import {
  display,
  eachTilt,
  forAWhile,
  level,
  liesLeft,
  liesRight,
  Node,
  right,
  solved,
  tap,
  tilt,
  wrong,
} from '../../level/words.ts';

/** The snowball rolls down whatever one does; but which way is a matter of how the mountain stands. */
export class LevelPell8_6 extends level({ snowball: Node, snowmountain: Node, girl: Node }) {
  openTouch() {
    const { snowball, snowmountain, girl } = this;
    const roll = (x: number, y: number, turn: number) => together(moveTo(1, x, y, easeIn), turnBy(1, turn));
    const bury = call(() => {
      display(girl, 'buried');
      wrong(snowball);
    });
    const fallOnHer = () => snowball.run(sequence(roll(-150, -50, -720), bury));
    const fall = () => snowball.running() || forAWhile(1.1, [snowball], fallOnHer);
    tap([snowball, snowmountain, girl], fall);

    const awayFromHer = () => {
      solved();
      const passed = call(() => {
        display(girl, 'glad');
        right(snowmountain, 0.5);
      });
      snowball.run(sequence(roll(250, -80, 720), roll(500, -80, 720), hide(), passed));
    };
    const lean = eachTilt(liesLeft, fall);
    tilt(reading => {
      lean(reading);
      return liesRight(reading);
    }, awayFromHer);
  }
}
