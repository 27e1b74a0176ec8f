import {
  carrying,
  display,
  findCompanion,
  goHome,
  hidesCompanion,
  inArea,
  level,
  listen,
  Node,
  nothing,
  once,
  right,
  rub,
  scrub,
  type TouchEvent,
  tapDecoy,
  wrong,
} from '../../level/words.ts';
import { Toast } from '../../utils/Toast.ts';

const EGG = 'LevelCase2_TwoFingersCombine2People';

/** Nobody knows a face full of cream. Who brings the two together, with a finger on each, finds somebody. */
export class LevelSorrel5_50 extends level({
  boy: Node,
  girl: Node,
  handkerchief: Node,
  faceNode: Node,
  cream: Node,
}) {
  openTouch() {
    const { boy, girl, handkerchief, faceNode, cream } = this;
    const know = () => {
      cream.active = false;
      display(boy, 'boy2');
      display(girl, 'girl2');
      right(girl, 2.2);
    };
    // Finger and handkerchief count their own strokes, but the cream gets no thicker.
    const fade = (strokes: number) => {
      cream.opacity = Math.min(cream.opacity, 255 - 25 * strokes);
    };
    let hasWiped = false;
    const counted = (strokes: number) => {
      hasWiped = true;
      fade(strokes);
    };
    const letGo = (event: TouchEvent) => {
      goHome(handkerchief);
      if (!hasWiped) wrong(event);
      hasWiped = false;
    };
    scrub(handkerchief, faceNode, 6, know, { counted, release: letGo });
    // Fingers are as good as a handkerchief.
    rub(faceNode, 10, know, { counted: fade, tap: nothing, shared: true });
    tapDecoy(boy, girl);

    if (!hidesCompanion(EGG)) return;
    const found = once(() => findCompanion(EGG, { onReceived: () => Toast.show('恭喜获得一位贤才') }));
    const moved = (event: TouchEvent) => {
      if (Math.abs(boy.x - girl.x) < 20) found(event);
    };
    for (const person of [boy, girl]) {
      const carry = carrying([person], { along: 'x', within: inArea, moved });
      listen(person, { move: event => event.touches.length > 1 && carry(event) });
    }
  }
}
