import {
  blink,
  call,
  jumpBy,
  mirror,
  moveBy,
  on,
  place,
  sequence,
  together,
  turnBy,
  wait,
  wobble,
} from '../../engine/actions.ts';
import {
  drag,
  dragDecoy,
  forAWhile,
  inTurn,
  level,
  Node,
  nothing,
  onceIn,
  onto,
  press,
  progress,
  right,
  rub,
  shake,
  wield,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** In seconds. */
const REACTION = 2.3;

/** Whenever he blinks, the monster is after his cap. Eyes that are painted on glasses never blink. */
export class LevelSorrel7_126 extends level({
  monster: Node,
  body: Node,
  face1: Node,
  face2: Node,
  head: Node,
  cap: Node,
  eyedrop: Node,
  tweezers: Node,
  box: Node,
  toothpick: Node,
  blackLayer: Node,
}) {
  openTouch() {
    const { head, face2, box, toothpick: glasses } = this;
    dragDecoy(this.tweezers, this.eyedrop);
    press([this.monster, this.body], wrong);
    // However often he is poked while he still reacts, it counts once.
    const count = onceIn(REACTION, wrong);
    press(
      head,
      inTurn(count, () => this.blink()),
    );
    const putOn = () => {
      glasses.active = false;
      face2.active = true;
      right(head, 2);
    };
    const fallOut = () => {
      if (glasses.active) return;
      glasses.active = true;
      glasses.run(
        sequence(
          jumpBy(0.7, -50, 0, 100),
          call(() => drag(glasses, onto(this.body), putOn)),
        ),
      );
    };
    shake(fallOut);
    // However one touches the box, it rattles: so there is something in it. A finger can shake it as well.
    const rattle = inTurn(progress, wrongTap, () => box.run(wobble(0.5, 6, 3)));
    wield(box, nothing, { tap: nothing, miss: nothing });
    rub(box, 6, fallOut, { tap: rattle, pulled: rattle });
  }

  private blink() {
    const { monster, face1, cap, blackLayer } = this;
    const flip = sequence(
      together(moveBy(0.7, 0, 160), turnBy(0.7, 1080)),
      together(moveBy(0.4, 0, -160), turnBy(0.4, 720)),
    );
    const sneak = sequence(place(-monster.x, monster.y), mirror());
    forAWhile(REACTION, [monster, face1, cap, blackLayer], () =>
      monster.run(sequence(on(face1, blink(0.3, 3)), sneak, wait(0.3), on(blackLayer, blink(0.3, 2)), on(cap, flip))),
    );
  }
}
