import { type Act, display, drag, inSight, level, Node, right, takenOff } from '../../level/words.ts';

/** Three programmers, and one of them only wears his hair: whatever is touched, it has to be off his head. */
export class LevelPell8_1 extends level({ programmars: Node, hairs: Node }) {
  openTouch() {
    const [hair, wig, ...others] = this.hairs.children;
    const bald = this.programmars.children[1];
    const reveal: Act = event => {
      display(bald, 'programmar.proud');
      right(event, 2);
    };
    drag(wig, takenOff, reveal, inSight);
    drag([hair, ...others, ...this.programmars.children], () => takenOff(wig), reveal, { along: '' });
  }
}
