import { mirror, moveTo, repeat, sequence } from '../../engine/actions.ts';
import { display, drag, goTo, level, Node, overlap, right, tap, touching, wrong } from '../../level/words.ts';

/** Who runs or buzzes about is nothing but a blur. The butterfly sits still. */
export class LevelPell7_16 extends level({ butterfly: Node, dog: Node, bee: Node, focus: Node, btn: Node }) {
  openTouch() {
    const { butterfly, dog, bee, focus } = this;
    const [middle] = focus.children;
    dog.run(repeat(sequence(moveTo(1, 240, 100), mirror(), moveTo(1, -140, 180), mirror())));
    bee.run(repeat(sequence(moveTo(1, 240, 260), mirror(), moveTo(1, -40, 20), mirror())));
    drag(focus, touching(butterfly, middle), () => goTo(focus, butterfly));
    // As with any phone, one may tap what is to be in focus.
    tap([butterfly, dog, bee], ({ current: animal }) => goTo(focus, animal));
    tap(this.btn, event => {
      if (!overlap(butterfly, middle)) return wrong(event);
      goTo(focus, butterfly);
      display(focus, 'photo');
      right(event, 1.5);
    });
  }
}
