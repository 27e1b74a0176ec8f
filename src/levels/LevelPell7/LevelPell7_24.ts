import { almost, decoy, display, goTo, level, Node, right, tap, zoom } from '../../level/words.ts';

/** The smallest pig is somebody in a balloon suit, and two fingers make him the biggest of all. */
export class LevelPell7_24 extends level({ man: Node, pigs: Node }) {
  openTouch() {
    const { man } = this;
    const grown = () => {
      display(man, 'man2');
      // One still sees who sits behind him.
      goTo(man, { x: 36, y: man.y }, 0.3);
      right(man, 2);
    };
    decoy(...this.pigs.children);
    tap(man, almost(man), { at: 'release' });
    zoom(man, { least: man.scale, most: 0.8, until: 0.7, zoomed: grown });
  }
}
