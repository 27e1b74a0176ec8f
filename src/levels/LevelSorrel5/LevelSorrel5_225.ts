import { display, drag, goTo, level, Node, onto, right, settleAt, tap, undisturbed, wrong } from '../../level/words.ts';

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
    const swap = () => {
      [below, inSun] = [inSun, below];
      for (const [who, place] of [
        [below, this.boyCheckNode],
        [inSun, this.girlCheckNode],
      ]) {
        goTo(who, place);
        settleAt(who, place);
      }
    };
    drag(boy, onto(girl), swap);
    drag(girl, onto(boy), swap);

    const run = (on: boolean) => {
      rain.active = on;
      display(water, on ? 'water2' : 'water1');
    };
    tap(
      water,
      undisturbed((event, over) => {
        run(true);
        if (below === girl) {
          display(girl, 'girl2');
          return right(girl);
        }
        display(boy, 'boy2');
        wrong(event);
        this.after(0.8, () => {
          run(false);
          display(boy, 'boy1');
          over();
        });
      }),
    );
  }
}
