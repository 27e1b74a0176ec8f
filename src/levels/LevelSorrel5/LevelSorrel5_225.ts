import { display, forAWhile, level, Node, right, type TouchEvent, tap, trade, wrong } from '../../level/words.ts';

/** She boils in the sun, and he has the shower: they have to change places before it runs. */
export class LevelSorrel5_225 extends level({
  boy: Node,
  girl: Node,
  rain: Node,
  water: Node,
  girlCheckNode: Node,
  boyCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy, girl, rain, water } = this;
    let [below, inSun] = [boy, girl];
    trade([boy, girl], () => {
      [below, inSun] = [inSun, below];
    });

    const run = (on: boolean) => {
      rain.active = on;
      display(water, on ? 'water2' : 'water1');
    };
    const cool = (event: TouchEvent) => {
      run(true);
      display(below, `${below.name}2`);
      if (below === girl) right(girl);
      else wrong(event);
      return () => {
        run(false);
        display(boy, 'boy1');
      };
    };
    tap(water, event => forAWhile(0.8, () => cool(event)));
  }
}
