import {
  display,
  drag,
  goTo,
  inSight,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** A computer doesn't feel fingers. It wants its pointer on the button. */
export class Level_vex1_19 extends level({
  arrow: Node,
  lefthand: Node,
  righthand: Node,
  button: Node,
  tv: Node,
  rect: Node,
}) {
  openTouch() {
    const { arrow, lefthand, righthand, button, tv, rect } = this;
    const stays = { back: 'never', ...inSight } as const;
    press([button, tv], wrong);
    wield([lefthand, righthand], nothing, stays);
    const play = () => {
      button.active = false;
      display(tv, 'match');
      display(lefthand, 'leftcheer');
      display(righthand, 'rightcheer');
      // Their wrists come in from the sides, where the picture ends.
      goTo(lefthand, { x: -222, y: -328 });
      goTo(righthand, { x: 222, y: -328 });
      right(arrow);
    };
    drag(arrow, onto(button, rect), play, { ...stays, tap: nothing, miss: nothing });
  }
}
