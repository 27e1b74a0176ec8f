import { call, fadeOut, hide, jumpTo, on, sequence, wobble } from '../../engine/actions.ts';
import {
  click,
  decoy,
  display,
  goHome,
  halfRight,
  knock,
  level,
  listen,
  Node,
  nothing,
  once,
  right,
  scrub,
  swipe,
  tap,
  unlisten,
  zoom,
} from '../../level/words.ts';

const rattle = wobble(0.4, 6, 2);

/** The coat is only drawn. The eraser for it is in the pencil case, and that is in the bag. */
export class LevelSorrel5_154 extends level({
  man: Node,
  skirt: Node,
  fragments: Node,
  bag: Node,
  box: Node,
  eraser: Node,
  caseEnd: Node,
}) {
  openTouch() {
    const { man, bag, eraser } = this;
    decoy(man, eraser);
    zoom(man);
    // There is something in it, and no puzzled face denies that.
    listen(bag, { start: () => bag.running() || bag.run(rattle) });
    tap(bag, halfRight);
    const comeOut = once(() => this.comeOut());
    scrub(bag, bag, 10, comeOut, {
      // With the strokes the pencil case comes further out, and stays so.
      counted: strokes => display(bag, strokes < 6 ? 'bagLoose' : 'bagLooser'),
      release: () => goHome(bag, 0.1),
    });
    // Its end looks out, and may as well be pulled.
    swipe(this.caseEnd, 'up', comeOut, { at: 'move', tap: nothing, shared: true });
  }

  private comeOut() {
    const { bag, box } = this;
    const { x, y } = box;
    click();
    unlisten(bag, 'move');
    display(bag, 'bag2');
    box.position = bag.position;
    box.active = true;
    const knockOn = call(() => {
      listen(box, { start: () => box.running() || box.run(rattle) });
      const open = once(() => this.openBox());
      knock(box, 3, open, { pause: nothing, spent: nothing });
      // It has a zip.
      swipe(box, ['left', 'right'], open, { tap: nothing });
    });
    box.run(sequence(jumpTo(0.8, x, y, 100, 2), on(bag, sequence(fadeOut(0.2), hide())), knockOn));
  }

  private openBox() {
    const { man, skirt, fragments, eraser } = this;
    display(this.box, 'box2');
    eraser.active = true;
    const rubOut = () => {
      click();
      display(man, 'cool');
      skirt.active = fragments.active = false;
      right(this.node, 2);
    };
    scrub(eraser, skirt, 10, rubOut, {
      counted(strokes) {
        skirt.opacity = fragments.opacity = 255 - 20 * strokes;
      },
      release: () => goHome(eraser, 0.1),
    });
  }
}
