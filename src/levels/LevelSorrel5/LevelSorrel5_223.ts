import {
  display,
  displayFor,
  gripTogether,
  level,
  Node,
  press,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Both want to sing with him. Whoever is not chosen sulks, so he takes both. */
export class LevelSorrel5_223 extends level({ girl1: Node, girl2: Node, table: Node, boy: Node }) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { girl1, girl2, table, boy } = this;
    press([boy, table], wrong);
    const choose = (event: TouchEvent) => {
      const other = event.current === girl1 ? girl2 : girl1;
      displayFor(1, other, `${other.name}Sulking`);
      wrong(event);
    };
    const sing = () => {
      for (const singer of [girl1, girl2, boy]) display(singer, `${singer.name}Singing`);
      right(boy);
    };
    gripTogether([girl1, girl2], sing, { letGo: choose });
  }
}
