import { decoy, display, drag, goTo, level, Node, onto, right, wrongTap } from '../../level/words.ts';

/** The North Pole is the top of the globe in his room. */
export class LevelSorrel17_32 extends level({
  airplane: Node,
  boy: Node,
  globe: Node,
  hotairballoon: Node,
  rocket: Node,
  wings: Node,
}) {
  openTouch() {
    const { boy, globe } = this;
    decoy(this.airplane, globe, this.hotairballoon, this.rocket, this.wings);
    drag(
      boy,
      onto(globe),
      () => {
        display(boy, 'there');
        goTo(boy, { x: globe.x, y: globe.y + (globe.height + boy.height) / 2 - 30 });
        right(globe);
      },
      { miss: wrongTap },
    );
  }
}
