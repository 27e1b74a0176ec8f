import { type Act, display, drag, goHome, level, Node, onto, press, right, stayAt, wrong } from '../../level/words.ts';

/** In the mirror she still wears her scarf. */
export class LevelSorrel5_10 extends level({ girl: Node, neck: Node, mirror: Node, image: Node, scarf: Node }) {
  openTouch() {
    const { girl, scarf } = this;
    press(this.mirror, wrong);
    const wrapUp: Act = event => {
      goHome(girl, 0);
      stayAt(scarf, this.neck, 0.1);
      display(scarf, 'worn');
      display(girl, 'glad');
      display(this.image, 'gladImage');
      right(event);
    };
    drag(scarf, onto(girl), wrapUp, { tap: wrapUp });
    // She may as well fetch it herself.
    drag(girl, onto(scarf), wrapUp);
  }
}
