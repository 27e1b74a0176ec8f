import { fadeOut, hide, scaleTo, sequence, together, turnBy } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  display,
  drag,
  lastOf,
  level,
  Node,
  nothing,
  press,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** So far a thing has to be pulled before it flies off. */
const FAR = 100;

/** The remote control lies under the table, and that can only be pushed away when nothing lies on it. */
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
    const { table, tv, screen, remotecontrol, viewer } = this;
    const pile = [this.laptop, this.tablet, this.phone];
    table.state.isNotMove = true;
    const cleared = lastOf(pile.length, () => (table.state.isNotMove = false));
    const isFar = (item: Node) => distance(item, item.state.startPos!) >= FAR && item;
    const clear = (event: TouchEvent, item: Node) => {
      item.state.isNotMove = true;
      item.run(sequence(together(scaleTo(0.3, 0.2), turnBy(0.3, 900), fadeOut(0.3)), hide()));
      cleared(event);
    };
    drag([...pile, table], isFar, clear, { tap: wrong, miss: nothing, back: 0.1 });
    press([tv, viewer], wrong);
    press(remotecontrol, event => {
      screen.active = true;
      display(viewer, 'glad');
      right(event);
    });
  }
}
