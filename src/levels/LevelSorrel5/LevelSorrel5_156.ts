import { between, decoy, drag, level, Node, nothing, right } from '../../level/words.ts';

/** A mountain stands before the view. It is too heavy for one finger. */
export class LevelSorrel5_156 extends level({ landscape: Node, bt1: Node, bt2: Node, tipLayer: Node }) {
  openTouch() {
    const { landscape, tipLayer } = this;
    const aside = () => Math.abs(landscape.x) >= 130;
    const takePicture = () => {
      tipLayer.opacity = 255;
      right(this.node, 2);
    };
    decoy(this.bt1, this.bt2);
    drag(landscape, aside, takePicture, {
      fingers: 2,
      along: 'x',
      within: between({ xMin: -146, xMax: 146 }),
      back: 'never',
      miss: nothing,
    });
  }
}
