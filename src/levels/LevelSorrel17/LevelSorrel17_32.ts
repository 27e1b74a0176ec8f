import {
  type Act,
  display,
  drag,
  goHome,
  goTo,
  isOn,
  level,
  Node,
  onto,
  press,
  right,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** The North Pole is the top of the globe in his room. */
export class LevelSorrel17_32 extends level({
  airplane: Node,
  boy: Node,
  globe: Node,
  hotairballoon: Node,
  rocket: Node,
  wings: Node,
  pole: Node,
}) {
  openTouch() {
    const { boy, globe, pole } = this;
    press([this.airplane, this.hotairballoon, this.rocket, this.wings], wrong);
    const arrive = () => {
      display(boy, 'there');
      goHome(globe);
      const { x, y } = globe.state.startPos!;
      goTo(boy, { x, y: y + (globe.height + boy.height) / 2 - 30 });
      right(pole);
    };
    drag(boy, onto(globe), arrive, { miss: wrongTap });
    // Brought to him, or pointed at, it is just as near.
    const point: Act = event => (isOn(event, pole) ? arrive() : wrongTap(event));
    drag(globe, onto(boy), arrive, { miss: wrongTap, tap: point });
  }
}
