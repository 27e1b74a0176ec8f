import { between, display, inTurn, level, loose, Node, pan, pull, right, tap } from '../../level/words.ts';

/** The wind has carried the hat further than one sees, and somebody wears it. */
export class LevelSorrel15_1 extends level({
  layer: Node,
  boxing: Node,
  clothe: Node,
  pants: Node,
  shoe: Node,
  hat: Node,
  gull: Node,
  sailor: Node,
}) {
  openTouch() {
    const { hat } = this;
    const anywhereBeside = between({ xMin: -Infinity, xMax: Infinity });
    const found = () => {
      display(this.gull, 'caught');
      display(this.sailor, 'glad');
    };
    pan(this.layer, { within: between({ xMin: 0, xMax: 360 }) });
    loose([this.boxing, this.clothe, this.pants, this.shoe], { within: anywhereBeside });
    pull(hat, { within: anywhereBeside });
    tap(hat, inTurn(found, right), { still: true });
  }
}
