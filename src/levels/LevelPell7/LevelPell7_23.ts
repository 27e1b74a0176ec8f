import { decoy, level, Node, right, tap } from '../../level/words.ts';

/** A tap on his knee makes it give way, and down he goes: will you marry me? */
export class LevelPell7_23 extends level({ girl: Node, man: Node, couple: Node }) {
  openTouch() {
    const { girl, man, couple } = this;
    const [knee] = man.children;
    decoy(girl, man);
    tap(knee, event => {
      girl.active = man.active = false;
      couple.active = true;
      right(event, 2);
    });
  }
}
