import { scaleTo } from '../../engine/actions.ts';
import { decoy, display, drag, level, Node, nothing, onto, press, right, stayAt, wrong } from '../../level/words.ts';

/** A word of the prompt belongs into the ring on the wall: then the builders pay for the house. */
export class LevelPell3_80 extends level({ house: Node, quan: Node, cai: Node, owner: Node }) {
  openTouch() {
    const { house, quan, cai, owner } = this;
    decoy(house);
    press(owner, wrong);
    drag(
      cai,
      onto(quan),
      event => {
        stayAt(cai, quan);
        cai.run(scaleTo(0.2, 2.6));
        cai.color = '#d9352b';
        display(house, 'dear');
        display(owner, 'glad');
        right(event, 1.55);
      },
      { back: 'never', tap: nothing, miss: nothing },
    );
  }
}
