import { distance } from '../../engine/geometry.ts';
import { display, drag, dragDecoy, goHome, level, Node, onto, press, right, wrong } from '../../level/words.ts';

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
    press([this.man, this.angler], wrong);
    const isFar = () => distance(water.position, water.state.startPos!) >= 80;
    const lookBelow = () => {
      goHome(water, 0.12);
      ghost.active = true;
    };
    drag(water, isFar, lookBelow, { fingers: 2 });
    drag(shuttleecock, onto(this.boyCheckNode, this.angler), () => {
      display(boy, 'boy2');
      shuttleecock.active = false;
      right(boy);
    });
  }
}
