import {
  decoy,
  display,
  goTo,
  isSeen,
  level,
  Node,
  nothing,
  progress,
  restingPlace,
  right,
  tap,
  wield,
  wrong,
} from '../../level/words.ts';

/** Where does one switch the computer off? The button is on the wall behind it. */
export class LevelPell5_112 extends level({
  close: Node,
  light: Node,
  table: Node,
  computer: Node,
  player: Node,
}) {
  openTouch() {
    const { close, computer } = this;
    decoy(this.table);
    const { y: ground } = computer;
    const stand = () => goTo(computer, { x: restingPlace(computer).x, y: ground });
    wield(computer, nothing, {
      within: ({ y }) => y >= ground,
      back: 'never',
      miss: event => {
        if (isSeen(close, computer)) progress(event);
        wrong(event);
        stand();
      },
    });
    tap(close, event => {
      // Another finger may hold it up.
      stand();
      display(close, 'off');
      this.light.active = false;
      display(computer, 'dark');
      display(this.player, 'yawning');
      right(event);
    });
  }
}
