import { display, level, Node, right, swipe, tapDecoy } from '../../level/words.ts';

/** The match lies in the rolled rug. */
export class LevelSorrel13_103 extends level({
  girl: Node,
  boy: Node,
  bg: Node,
  carpet: Node,
  fire: Node,
  match: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { match } = this;
    const unroll = () => {
      display(this.carpet, 'carpet2');
      match.active = true;
      display(this.fire, 'burning');
      display(this.boy, 'gladBoy');
      display(this.girl, 'gladGirl');
      right(match);
    };
    tapDecoy(this.girl, this.boy, this.bg);
    swipe(this.checkNode, 'right', unroll, { distance: 50 });
  }
}
