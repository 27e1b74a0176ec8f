import {
  display,
  drag,
  exactly,
  inTurn,
  lastOf,
  level,
  lost,
  Node,
  onto,
  right,
  vanishInto,
} from '../../level/words.ts';

/** What lies about is rubbish, except for the telephone, however it looks. */
export class LevelPell8_8 extends level({
  dustbin: Node,
  apple: Node,
  bag: Node,
  fish: Node,
  phone: Node,
  sweeper: Node,
}) {
  openTouch() {
    const { dustbin, phone, sweeper } = this;
    const [mouth] = dustbin.children;
    const tidy = lastOf(3, event => {
      display(sweeper, 'glad');
      right(event, 2);
    });
    drag(
      [this.apple, this.bag, this.fish],
      onto(dustbin),
      inTurn(({ current }) => vanishInto(current, mouth), tidy),
    );
    drag(phone, exactly(onto(dustbin)), event => {
      vanishInto(phone, mouth);
      display(sweeper, 'aghast');
      lost(event);
    });
  }
}
