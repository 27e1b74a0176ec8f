import {
  display,
  fading,
  forAWhile,
  level,
  Node,
  nothing,
  overlap,
  right,
  rub,
  type TouchEvent,
  tapDecoy,
  wield,
  wrong,
} from '../../level/words.ts';

/** On TV he tells her of his love. She wants a friend, and half of the word says so. */
export class LevelSorrel5_61 extends level({
  tv: Node,
  loveUpside: Node,
  loveDownside: Node,
  girl: Node,
  table: Node,
  remote: Node,
  layer: Node,
}) {
  openTouch() {
    const { tv, loveUpside, loveDownside, girl, remote, layer } = this;
    const befriend = () => {
      loveUpside.active = false;
      display(loveDownside, 'friend');
      right(tv, 2.3);
      this.after(1, () => {
        display(girl, 'girl2');
        girl.active = true;
      });
    };
    rub(tv, 6, befriend, { counted: fading(loveUpside, 38) });
    tapDecoy(this.table);

    const switchOver = () => {
      girl.active = true;
      layer.active = false;
    };
    const miss = (event: TouchEvent) => {
      if (overlap(remote, tv)) forAWhile(0.8, [girl, layer], switchOver);
      wrong(event);
    };
    wield(remote, nothing, { miss });
  }
}
