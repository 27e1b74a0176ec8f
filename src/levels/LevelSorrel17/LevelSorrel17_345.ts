import { display, level, Node, right, tap, wrong, zoom } from '../../level/words.ts';

/** Rowing takes for ever; two fingers bring the island near. */
export class LevelSorrel17_345 extends level({ boating: Node, island: Node, river: Node, checkNode: Node }) {
  openTouch() {
    const { boating, island, river, checkNode } = this;
    const arrive = () => {
      display(boating, 'landed');
      right(boating);
    };
    zoom(island, { by: checkNode, least: 0.3, most: 1.1, until: 1, zoomed: arrive });
    tap(river, wrong, { at: 'end', still: true, shared: true });
  }
}
