import { Label } from '../../engine/label.ts';
import { display, dragDecoy, level, Node, right, tapDecoy } from '../../level/words.ts';

const SECONDS = 10;

/** Whoever touches anything starts the countdown anew; whoever lets it run out finds out what it counts to. */
export class LevelSorrel13_24 extends level({ axe: Node, scissor: Node, bomb: Node, boy: Node, timeLabel: Label }) {
  private timeCount = SECONDS;

  openTouch() {
    dragDecoy(this.axe, this.scissor);
    tapDecoy(this.bomb);
    this.startTime();
  }

  onLose() {
    this.startTime();
  }

  private startTime() {
    this.cancel(this.calculateTime);
    this.show(SECONDS);
    this.every(1, this.calculateTime);
  }

  private show(seconds: number) {
    this.timeCount = seconds;
    this.timeLabel.text = `00:${`${seconds}`.padStart(2, '0')}`;
  }

  private calculateTime = () => {
    if (this.gameOver) return;
    this.show(this.timeCount - 1);
    if (this.timeCount) return;
    display(this.bomb, 'surprise');
    display(this.boy, 'birthday');
    right(this.bomb);
  };
}
