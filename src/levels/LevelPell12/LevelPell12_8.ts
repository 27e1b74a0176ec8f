import {
  type Act,
  almost,
  almostTap,
  between,
  display,
  level,
  Node,
  overlap,
  press,
  progress,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** She counts, and somebody behind the curtain looks whether she cheats. */
export class LevelPell12_8 extends level({ boy: Node, boyCollider: Node, curtain: Node, girl: Node }) {
  openTouch() {
    const { boy, boyCollider, curtain, girl } = this;
    press(girl, wrong);
    // Whoever pulls the curtain aside is after him, too.
    press(curtain, almost(boy));
    const { x } = boy;
    const peep: Act = event => {
      // Pulled too short it counts, but it is the right way.
      progress(event);
      if (overlap(boy, curtain)) return;
      display(boy, 'caught');
      display(girl, 'looking');
      right(event, 1.5);
    };
    wield(boy, peep, { by: boyCollider, along: 'x', within: between({ xMax: x }), tap: almostTap(boy) });
  }
}
