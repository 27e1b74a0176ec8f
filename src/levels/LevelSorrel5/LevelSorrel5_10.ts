import { display, drag, level, Node, onto, press, right, stayAt, wrong } from '../../level/words.ts';

/** In the mirror she still wears her scarf. */
export class LevelSorrel5_10 extends level({ girl: Node, neck: Node, mirror: Node, image: Node, scarf: Node }) {
  openTouch() {
    const { girl, scarf } = this;
    press([girl, this.mirror], wrong);
    drag(scarf, onto(girl), event => {
      stayAt(scarf, this.neck, 0.1);
      display(girl, 'glad');
      display(this.image, 'gladImage');
      right(event);
    });
  }
}
