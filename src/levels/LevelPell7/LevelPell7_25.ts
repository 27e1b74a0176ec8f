import { moveBy, sequence } from '../../engine/actions.ts';
import {
  decoy,
  display,
  drag,
  goHome,
  goTo,
  halfRight,
  isSeen,
  level,
  Node,
  right,
  type TouchEvent,
  tap,
} from '../../level/words.ts';

/** One coin behind the curtain, one under the pillow, and one under his cap. */
export class LevelPell7_25 extends level({
  curtain_close: Node,
  man: Node,
  hair: Node,
  sofa: Node,
  pillow: Node,
  coin_pillow: Node,
  coin_hair: Node,
  coin_curtain: Node,
}) {
  private found = new Set<Node>();

  openTouch() {
    const { curtain_close: curtain, hair, pillow, coin_curtain } = this;
    // Whoever only taps glimpses what lies there.
    const hop = (event: TouchEvent, cover: Node) => {
      halfRight(event);
      cover.stop();
      cover.run(sequence(moveBy(0.15, 0, 36), moveBy(0.3, 0, -36)));
    };
    const hides = (cover: Node, coin: Node, place: number) =>
      drag(
        cover,
        () => !this.found.has(coin) && isSeen(coin, cover),
        event => this.find(event, coin, place),
        { miss: event => hop(event, cover) },
      );
    decoy(this.sofa, this.man);
    hides(pillow, this.coin_pillow, -100);
    hides(hair, this.coin_hair, 0);
    tap(curtain, event => {
      if (this.found.has(coin_curtain)) return;
      display(curtain, 'curtain_open');
      this.find(event, coin_curtain, 100);
    });
  }

  private find(event: TouchEvent, coin: Node, x: number) {
    this.found.add(coin);
    goTo(coin, { x, y: 252 }, 0.5);
    if (this.found.size < 3) return;
    display(this.man, 'glad');
    goHome(this.hair);
    goHome(this.pillow);
    right(event, 2);
  }
}
