import { click, decoy, display, inTurn, level, Node, right, tap } from '../../level/words.ts';

/** What looks like a comma in the prompt is the frog's little one. */
export class LevelPell1_6 extends level({
  lemon: Node,
  chicken: Node,
  dog: Node,
  duck: Node,
  frog: Node,
  bubble: Node,
  circle: Node,
  answer: Node,
}) {
  openTouch() {
    const { frog, bubble, circle, answer } = this;
    decoy(this.dog, this.chicken, this.duck, this.lemon);
    const describe = () => {
      bubble.active = true;
    };
    tap([frog, bubble], inTurn(click, describe));
    tap(answer, event => {
      click();
      bubble.active = false;
      circle.active = true;
      display(frog, 'together');
      right(event, 1.55);
    });
  }
}
