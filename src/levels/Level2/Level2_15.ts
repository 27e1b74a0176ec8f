import { Label } from '../../engine/label.ts';
import { click, display, level, Node, press, right, type TouchEvent, wrong } from '../../level/words.ts';

/** Hours and minutes of now, as clocks of 24 and of 12 hours show them. */
function times(now = new Date()) {
  const hours = now.getHours();
  return [hours, hours % 12, hours % 12 || 12].map(hour =>
    [hour, now.getMinutes()].map(number => `${number}`.padStart(2, '0')).join(''),
  );
}

/** Both clocks on the wall have stopped. The phone's own goes on. */
export class Level2_15 extends level({ timeLabel: [Label], clock: [Node], smith: Node }) {
  openTouch() {
    press([...this.clock, this.smith], wrong);
  }

  addItem(_event: TouchEvent, place: string) {
    this.step(place, 1);
  }

  subItem(_event: TouchEvent, place: string) {
    this.step(place, -1);
  }

  /** The digits are counted from the right. */
  private step(place: string, by: number) {
    const digit = this.timeLabel[Number(place)];
    const next = Number(digit.text) + by;
    if (this.gameOver || next < 0 || next > 9) return;
    click();
    digit.text = `${next}`;
  }

  okItem(event: TouchEvent) {
    click();
    const shown = this.timeLabel.map(({ text }) => text).reverse();
    if (!times().includes(shown.join(''))) return wrong(event);
    display(this.smith, 'glad');
    right(event);
  }
}
