import { display, drag, goTo, level, Node, onto, press, right, wrong, wrongTap } from '../../level/words.ts';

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
    press([this.airplane, globe, this.hotairballoon, this.rocket, this.wings], wrong);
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
