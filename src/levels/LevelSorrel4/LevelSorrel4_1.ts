import {
  drag,
  dragDecoy,
  goHome,
  inArea,
  isHidden,
  level,
  Node,
  nothing,
  onto,
  right,
  stayAt,
} from '../../level/words.ts';
import { jelly } from './jelly.ts';

/** She practises a trick that nobody may see. The towel is no help: there is somebody behind it. */
export class LevelSorrel4_1 extends level({
  bikini: Node,
  curtain: Node,
  monkey: Node,
  socks: Node,
  girl: Node,
  towel: Node,
}) {
  openTouch() {
    const { curtain, monkey, girl, towel } = this;
    dragDecoy(this.bikini, this.socks);
    const cover = () => {
      stayAt(curtain, girl, 0.1);
      right(girl);
    };
    // She may as well step behind it.
    drag([curtain, girl], () => isHidden(girl, curtain), cover);

    const peep = (peeps: boolean) => () => {
      monkey.active = peeps;
    };
    const hangUp = () => {
      goHome(towel, 0);
      peep(false)();
    };
    jelly(monkey);
    drag(towel, onto(girl), hangUp, {
      within: inArea,
      moved: peep(true),
      back: 'never',
      miss: nothing,
    });
  }
}
