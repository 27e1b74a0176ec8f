import { fadeOut, hide, scaleTo, sequence, together, turnBy } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { type Act, display, drag, isOn, level, listen, Node, nothing, press, right, wrong } from '../../level/words.ts';

/** So far a thing has to be pulled before it flies off. */
const FAR = 100;

/** The remote control lies under the table, and that under a pile, of which the uppermost thing goes first. */
export class Level2_27 extends level({
  laptop: Node,
  tablet: Node,
  phone: Node,
  table: Node,
  tv: Node,
  screen: Node,
  remotecontrol: Node,
  viewer: Node,
}) {
  openTouch() {
    const { tv, screen, remotecontrol, viewer } = this;
    const pile = [this.laptop, this.tablet, this.phone, this.table];
    const [, ...covered] = pile;
    for (const item of covered) item.state.isNotMove = true;
    const isFar = (item: Node) => distance(item, item.state.startPos!) >= FAR && item;
    const clear = (_event: unknown, item: Node) => {
      item.state.isNotMove = true;
      item.run(sequence(together(scaleTo(0.3, 0.2), turnBy(0.3, 900), fadeOut(0.3)), hide()));
      const next = covered.shift();
      if (next) next.state.isNotMove = false;
    };
    drag(pile, isFar, clear, { tap: wrong, miss: nothing, back: 0.1 });
    press([tv, viewer], wrong);
    const watch: Act = event => {
      screen.active = true;
      display(viewer, 'glad');
      right(event);
    };
    press(remotecontrol, watch);
    // Whoever pulls at something else and ends there has found it, too.
    const isFound = () => this.table.state.isNotMove && !covered.length;
    listen(this.node, { release: event => isFound() && isOn(event, remotecontrol) && watch(event) });
  }
}
