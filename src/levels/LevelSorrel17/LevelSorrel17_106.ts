import {
  almost,
  display,
  drag,
  goHome,
  level,
  Node,
  onto,
  overlap,
  right,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** The coat is too thin, but there is a sheep with enough wool for two. */
export class LevelSorrel17_106 extends level({ coat: Node, man: Node, scissors: Node, sheep: Node, wool: Node }) {
  openTouch() {
    const { coat, man, scissors, sheep, wool } = this;
    // She is warm, but nobody carries her about.
    tap(sheep, wrong, { at: 'release' });
    drag(scissors, onto(sheep), () => {
      scissors.active = false;
      display(sheep, 'sheep2');
      wool.active = true;
    });
    const line = () => {
      wool.active = false;
      display(coat, 'coat2');
      unlisten(coat);
      goHome(coat);
      drag(coat, onto(man), () => {
        coat.active = false;
        display(man, 'man2');
        right(man);
      });
    };
    drag([wool, coat], () => wool.active && overlap(wool, coat), line, {
      // The right stuff for him, only not as it is.
      miss: event => (overlap(event.current, man) ? almost(man) : wrong)(event),
    });
  }
}
