import { distance } from '../../engine/geometry.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  isOn,
  level,
  listen,
  Node,
  onto,
  press,
  right,
  wrong,
} from '../../level/words.ts';

/** He wants a "yu", and there are no fish: but the first syllable of a shuttlecock sounds just like one. */
export class LevelSorrel7_56 extends level({
  boy: Node,
  angler: Node,
  cake: Node,
  circle: Node,
  shuttleecock: Node,
  worm: Node,
  water: Node,
  ghost: Node,
  man: Node,
  boyCheckNode: Node,
}) {
  openTouch() {
    const { boy, shuttleecock, water, ghost } = this;
    dragDecoy(this.cake, this.circle, this.worm);
    press(this.man, wrong);
    const land = () => {
      display(boy, 'boy2');
      shuttleecock.active = false;
      right(boy);
    };
    // The rod or its float may as well be brought to the catch.
    press(this.angler, event => (isOn(event, shuttleecock) ? land() : wrong(event)));
    listen(water, { release: event => isOn(event, shuttleecock) && land() });
    const isFar = () => distance(water.position, water.state.startPos!) >= 80;
    const lookBelow = () => {
      goHome(water, 0.12);
      ghost.active = true;
    };
    drag(water, isFar, lookBelow, { fingers: 2 });
    drag(shuttleecock, onto(this.boyCheckNode, boy), land);
  }
}
