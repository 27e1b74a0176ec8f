import { call, moveTo, sequence } from '../../engine/actions.ts';
import { answerCalls, combine, display, drag, goHome, level, Node, onto, right, solved } from '../../level/words.ts';

/** The ink has dried up. But tonight's supper is full of it. */
export class LevelPell8_130 extends level({ water: Node, jellyfish: Node, paint: Node, pen: Node, paper: Node }) {
  openTouch() {
    const { jellyfish: squid, paint: stone, pen, paper } = this;
    const things = [this.water, squid, stone, pen, paper];
    let hasInk = false;
    combine(squid, stone, () => {
      hasInk = true;
      display(stone, 'paint2');
      answerCalls(pen, stone);
    });
    const isDipped = (thing: Node) => {
      if (thing === squid) return onto(pen)(squid);
      const place = thing === pen && onto(stone, squid)(pen);
      return place === squid || (hasInk && place === stone);
    };
    drag(things, isDipped, () => {
      solved();
      goHome(squid, 0.5);
      display(pen, 'pen_2');
      const painted = call(() => {
        display(paper, 'paper2');
        goHome(pen, 0.5);
        right(paper, 2);
      });
      pen.run(sequence(moveTo(1, paper.x, paper.y), painted));
    });
  }
}
