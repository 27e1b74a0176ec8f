import { moveTo, scaleTo, together } from '../../engine/actions.ts';
import {
  type Act,
  between,
  display,
  goHome,
  hold,
  inArea,
  level,
  listen,
  Node,
  nothing,
  overlap,
  press,
  progress,
  pull,
  right,
  settle,
  tap,
  wield,
  wrong,
} from '../../level/words.ts';

/** Nobody plays with her. Like a word on the phone she can be copied, once nothing hides her. */
export class LevelSorrel4_10 extends level({
  role: Node,
  rolecopy: Node,
  copy: Node,
  curtain: Node,
  roleNode: Node,
  table: Node,
}) {
  private isHidden = true;

  openTouch() {
    const { role, rolecopy, copy, curtain } = this;
    const unlessCopying: Act = event => copy.active || wrong(event);

    settle(role);
    // The button above her has to stay in the picture as well.
    pull(role, { within: between({ xMin: -180, xMax: 180, yMin: -254, yMax: 30 }) });
    const offer: Act = event => {
      if (this.isHidden) return unlessCopying(event);
      copy.active = true;
    };
    hold(role, 1, offer, { tooSoon: unlessCopying });
    listen(role, { release: this.checkResult });

    wield(curtain, nothing, {
      within: inArea,
      along: 'x',
      back: 'never',
      miss: event => {
        if (!this.checkResult()) progress(event);
        wrong(event);
      },
    });
    press(this.table, unlessCopying);
    tap(copy, () => {
      copy.active = false;
      rolecopy.active = true;
      for (const each of [role, rolecopy]) display(each, 'glad');
      // She may have tried the other stool herself.
      goHome(role, 0.3);
      // Gathered at the side, it hides neither of them nor the board.
      curtain.run(together(moveTo(0.3, curtain.x < 0 ? -262 : 262, curtain.y), scaleTo(0.3, 0.35, 1)));
      right(rolecopy);
    });
  }

  private checkResult = () => (this.isHidden = overlap(this.curtain, this.roleNode));
}
