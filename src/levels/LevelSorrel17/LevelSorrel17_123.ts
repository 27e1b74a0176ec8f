import {
  decoy,
  display,
  goTo,
  inArea,
  isHome,
  level,
  listen,
  loose,
  Node,
  nothing,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** The rings of a stump are wide where the sun was; but somebody is having a picnic on them. */
export class LevelSorrel17_123 extends level({
  boy: Node,
  hiker: Node,
  stump: Node,
  checkNodeLeft: Node,
  checkNodeRight: Node,
}) {
  openTouch() {
    const { boy, hiker, stump, checkNodeLeft, checkNodeRight } = this;
    loose(boy, { within: inArea });
    // Whoever pulls at him takes his cloth along.
    listen(hiker, { start: nothing }, { shared: true });
    decoy(checkNodeLeft);
    tap(checkNodeRight, event => {
      // Below the cloth one can only guess.
      if (isHome(boy)) return wrong(event);
      right(event);
      display(stump, 'signed');
      // Wherever he was put, now nothing hides the sign.
      goTo(boy, { x: -200, y: -330 });
    });
  }
}
