import {
  animate,
  display,
  drag,
  level,
  Node,
  right,
  type TouchEvent,
  takenOff,
  tap,
  vanish,
  wrong,
  zoom,
} from '../../level/words.ts';

/** Nobody sees what this lake is, until two fingers make it small enough. */
export class LevelSorrel7_55 extends level({ girl: Node, man: Node, pool: Node, swimming: Node }) {
  openTouch() {
    const { girl, man, pool, swimming } = this;
    const float = () => {
      vanish(swimming);
      animate(girl, ['girl2', 'girl3'], 1);
    };
    // One of the two fingers that make the pool smaller may lie on the ring.
    const miss = (event: TouchEvent) => event.touch.spent || wrong(event);
    drag(swimming, takenOff, float, { shared: true, fingers: 1, miss });
    tap(pool, wrong, { shared: true });
    const see = () => {
      display(man, 'ashamed');
      right(this.node);
    };
    zoom(pool, { by: this.node, least: 0.3, until: 0.4, zoomed: see });
  }
}
