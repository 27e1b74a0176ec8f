import {
  type Act,
  animate,
  click,
  drag,
  hold,
  inTurn,
  isOn,
  level,
  liesOnFace,
  lost,
  Node,
  nothing,
  outOf,
  right,
  tap,
  tilt,
  vanish,
  whileHeld,
  whollyInArea,
} from '../../level/words.ts';

/** What one doesn't want to see, a finger can hide. There is something else under the curtain. */
export class Level_24 extends level({
  boy: Node,
  gun: Node,
  bomb1: Node,
  curtain: Node,
  blood: Node,
  thumb: Node,
}) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { boy, gun, bomb1, curtain, blood, thumb } = this;
    const cover = (isHidden: boolean) => () => {
      thumb.active = isHidden;
    };
    whileHeld(boy, inTurn(click, cover(true)), cover(false));
    const hide = () => {
      thumb.active = true;
      right(boy, 0.6);
    };
    hold(boy, 1.5, hide, { tooSoon: event => isOn(event, boy) && lost(event) });
    // Whoever lays the phone on its face doesn't see him, either.
    tilt(liesOnFace, hide, 1);
    const shoot: Act = event => {
      blood.active = true;
      lost(event, 0.7);
    };
    tap(gun, event => thumb.active || shoot(event));
    const explode = () => {
      animate(bomb1, ['bomb2', 'bomb1', 'bomb2', 'bomb1', 'smoke'], 1);
      // It is blown away, and he is there as before.
      this.after(0.8, () => vanish(curtain));
      lost(bomb1, 2.15);
    };
    const stays = { start: click, tap: nothing, miss: nothing, back: 'never' } as const;
    drag(curtain, outOf(bomb1), explode, { ...stays, within: whollyInArea() });
  }
}
