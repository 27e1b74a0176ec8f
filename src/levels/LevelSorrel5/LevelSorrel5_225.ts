import { display, forAWhile, level, Node, press, right, trade, wrong } from '../../level/words.ts';

/** She boils in the sun, and he has the shower: they have to change places before it runs. */
export class LevelSorrel5_225 extends level({
  boy: Node,
  girl: Node,
  rain: Node,
  water: Node,
  wheel: Node,
  girlCheckNode: Node,
  boyCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy, girl, rain, water, wheel } = this;
    let [below, inSun] = [boy, girl];
    trade([boy, girl], () => {
      [below, inSun] = [inSun, below];
    });

    const run = () => {
      rain.active = true;
      display(water, 'water2');
      display(below, `${below.name}2`);
    };
    press([water, wheel], event => {
      if (below === boy) {
        forAWhile(0.8, [rain, water, boy], run);
        return wrong(event);
      }
      run();
      right(girl);
    });
  }
}
