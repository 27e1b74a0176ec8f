import { type Act, almost, decoy, display, level, Node, overlap, right, wield } from '../../level/words.ts';

/** It is a rabbit, whatever the sentence says: so one word has to go. */
export class LevelPell8_62 extends level({ title: Node, title_2: Node, rabbit: Node, visitors: Node }) {
  openTouch() {
    const { title_2: not, visitors } = this;
    const sentence = this.title.worldBox;
    decoy(this.rabbit);
    const leave: Act = event => {
      if (overlap(not, sentence)) return;
      not.active = false;
      display(visitors, 'content');
      right(event, 1.55);
    };
    wield(not, leave, { tap: almost(not) });
  }
}
