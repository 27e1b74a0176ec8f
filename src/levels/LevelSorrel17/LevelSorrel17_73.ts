import {
  easeIn,
  jumpTo,
  mirror,
  moveBy,
  moveTo,
  sequence,
  together,
  turnBy,
  turnTo,
  wait,
} from '../../engine/actions.ts';
import {
  animate,
  display,
  drag,
  goHome,
  inTurn,
  level,
  Node,
  nothing,
  overlap,
  press,
  right,
  solved,
  stayAt,
  tap,
  unlisten,
  wield,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** Open honey calls a bee, and no bear waits for that. */
export class LevelSorrel17_73 extends level({
  bear: Node,
  bee: Node,
  bomb: Node,
  cover: Node,
  hammer: Node,
  honey: Node,
  santa: Node,
}) {
  openTouch() {
    const { bear, bomb, cover, hammer, honey, santa } = this;
    let isOpen = false;
    const laugh = () => animate(bear, ['laughing', 'bear'], 1.6);
    const knock = () => sequence(turnTo(0.08, 16), turnTo(0.12, -16), turnTo(0.08, 0), wait(0.25));
    /** What is in the jar would like to get out. */
    const rattle = () => isOpen || cover.run(sequence(knock(), knock(), knock()));
    press([santa, bear], wrong);
    tap(cover, () => {
      isOpen = true;
      unlisten(cover);
      // Who lifts the jar by its lid is left with the lid.
      goHome(honey, 0.2);
      honey.parent!.adopt(cover);
      cover.stop();
      cover.run(together(jumpTo(1, cover.x + 130, -500, 300), turnBy(1, 1440)));
    });
    wield([bomb, hammer], nothing, { miss: inTurn(laugh, rattle) });
    drag(
      honey,
      () => isOpen && overlap(honey, bear),
      () => this.callBee(),
      // Who taps once more while the lid flies still means the lid.
      { tap: event => (isOpen && cover.running()) || wrongTap(event), miss: inTurn(laugh, rattle) },
    );
  }

  private callBee() {
    const { bear, bee, honey, santa } = this;
    const jar = { x: bear.x - 100, y: bear.y - 86 };
    solved();
    stayAt(honey, jar);
    bee.run(moveTo(1, jar.x, bee.y));
    bear.run(sequence(wait(1.2), mirror(), moveBy(0.4, 300, 0, easeIn)));
    this.after(1.2, () => {
      display(bear, 'fleeing');
      right(bear, 1.3);
    });
    this.after(1.6, () => display(santa, 'saved'));
  }
}
