import { decoy, level, Node, right, type TouchEvent, tap, went, wrong } from '../../level/words.ts';

/** A tap on his knee makes it give way, or a pull brings him down to it: will you marry me? */
export class LevelPell7_23 extends level({ girl: Node, man: Node, couple: Node }) {
  openTouch() {
    const { girl, man, couple } = this;
    const [knee] = man.children;
    const kneel = (event: TouchEvent) => {
      girl.active = man.active = false;
      couple.active = true;
      right(event, 2);
    };
    decoy(girl);
    tap(knee, kneel);
    tap(man, event => (went(event, 'down') > 55 ? kneel(event) : wrong(event)), { at: 'release' });
  }
}
