import { call, fadeOut, sequence, wait } from '../../engine/actions.ts';
import { ask, display, level, Node, NumberPad, right, tap } from '../../level/words.ts';

/** Five faces come and go. Then the screen is dark, and whoever looks into it sees one more. */
export class LevelSorrel16_4 extends level({
  startBT: Node,
  layer1: Node,
  layer2: Node,
  layer3: Node,
  you: Node,
  btLayer: NumberPad,
}) {
  openTouch() {
    const { startBT, layer1, layer2, layer3, you, btLayer } = this;
    for (const face of [...layer1.children, ...layer2.children])
      display(face, `face${1 + Math.floor(4 * Math.random())}`);

    tap(startBT, () => {
      startBT.active = false;
      layer1.active = true;
      this.after(1.5, () => {
        layer1.active = false;
        layer2.active = true;
      });
      this.after(3, () => {
        layer2.active = false;
        layer3.active = true;
        const askNow = call(() => (btLayer.node.active = true));
        layer3.run(sequence(wait(1), fadeOut(0.3), askNow));
      });
    });
    ask(btLayer, 6, spot => {
      for (const shown of [layer1, layer2, you]) shown.active = true;
      right(spot);
    });
  }
}
