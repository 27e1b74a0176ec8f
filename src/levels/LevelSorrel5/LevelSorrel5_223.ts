import { decoy, display, gripTogether, level, Node, right, wrong } from '../../level/words/write.ts';

/** Both want to sing with him, and three microphones lie there. */
export class LevelSorrel5_223 extends level({ girl1: Node, girl2: Node, table: Node, boy: Node }) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { girl1, girl2, table, boy } = this;
    decoy(boy, table);
    const sing = () => {
      for (const singer of [girl1, girl2, boy]) display(singer, `${singer.name}Singing`);
      display(table, 'cleared');
      right(boy);
    };
    gripTogether([girl1, girl2], sing, { letGo: wrong });
  }
}
