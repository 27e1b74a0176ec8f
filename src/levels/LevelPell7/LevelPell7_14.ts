import { display, dragDecoy, level, Node, right, tap } from '../../level/words.ts';

/** Whatever is to burn, the match has to burn before it. */
export class LevelPell7_14 extends level({
  text: Node,
  wood: Node,
  candle: Node,
  leaf: Node,
  cave: Node,
  caver: Node,
}) {
  openTouch() {
    const { text, wood, candle, leaf, cave, caver } = this;
    dragDecoy(candle, wood, leaf);
    tap(text, event => {
      text.color = '#e8402c';
      display(cave, 'bright');
      display(caver, 'warm');
      display(candle, 'burning');
      display(wood, 'fire');
      right(event, 1.5);
    });
  }
}
