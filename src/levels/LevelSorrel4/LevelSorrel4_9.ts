import { call, fadeOut, moveTo, overshoot, scaleTo, sequence, together } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import {
  animate,
  click,
  display,
  drag,
  goHome,
  inSight,
  isHidden,
  level,
  loose,
  Node,
  press,
  right,
  settle,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** Their ranks are only written on them. The red one swallows whoever comes near it. */
export class LevelSorrel4_9 extends level({ girl: Node, shirt: Node, ballArray: [Node] }) {
  openTouch() {
    const { ballArray, girl, shirt } = this;
    const [red, purple, yellow] = ballArray;
    let rivals = [
      { ball: purple, reach: 146 },
      { ball: yellow, reach: 152 },
    ];
    press(girl, wrong);
    loose(shirt, inSight);
    const digest = () => {
      // Each meal shows.
      red.run(scaleTo(0.3, red.scale + 0.15, red.scale + 0.15, overshoot));
      if (rivals.length > 0) return display(red, 'red1');
      display(red, 'red_first');
      red.children[0].get(Label)!.text = '第一名';
      display(girl, 'girl_glad');
    };
    const near = () => rivals.filter(({ ball, reach }) => distance(red, ball) <= reach);
    const swallow = () => {
      const meal = near();
      rivals = rivals.filter(rival => !meal.includes(rival));
      red.place = -1;
      animate(red, ['red2', 'red3'], 0.1, { wrapMode: 'loop' });
      for (const { ball } of meal) this.eatAction(ball, digest);
      if (rivals.length > 0) return;
      // Where it was left, it would go on hanging in the air.
      goHome(shirt);
      click();
      right(red, 1.8);
    };
    drag(ballArray, () => near().length > 0, swallow, {
      ...inSight,
      back: 'never',
      // Dropped on each other, only one of them would be seen: so the last one goes back where it was.
      miss: ({ current }) => (rivals.length > 1 && isHidden(purple, yellow) ? goHome(current, 0.2) : settle(current)),
    });
  }

  private eatAction(ball: Node, eaten: () => void) {
    const { x, y } = this.ballArray[0];
    unlisten(ball);
    ball.place = -1;
    ball.run(sequence(together(scaleTo(0.3, 0.1), moveTo(0.5, x - 30, y)), fadeOut(0.1), call(eaten)));
  }
}
