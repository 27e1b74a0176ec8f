import { animate, display, drag, level, Node, right, takenOff, tap, vanish, wrong, zoom } from '../../level/words.ts';

/** Nobody sees what this lake is, until two fingers make it small enough. */
export class LevelSorrel7_55 extends level({ girl: Node, man: Node, pool: Node, swimming: Node }) {
  openTouch() {
    const { girl, man, pool, swimming } = this;
    drag(swimming, takenOff, () => {
      vanish(swimming);
      animate(girl, ['girl2', 'girl3'], 1);
    });
    tap(pool, wrong, { shared: true });
    const see = () => {
      display(man, 'ashamed');
      right(this.node);
    };
    zoom(pool, { by: this.node, least: 0.3, until: 0.4, zoomed: see });
  }
}
