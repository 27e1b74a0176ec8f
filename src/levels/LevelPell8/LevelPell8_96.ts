import { call, fadeOut, jumpBy, moveBy, sequence, together } from '../../engine/actions.ts';
import {
  type Act,
  animate,
  display,
  drag,
  isHome,
  level,
  lost,
  Node,
  once,
  right,
  solved,
  stayAt,
  takenOff,
  tap,
} from '../../level/words.ts';

/** The bridge bears a man, but no elephant: so he has to get off and walk. */
export class LevelPell8_96 extends level({ bridge: Node, elephant: Node, role: Node, collider: Node }) {
  openTouch() {
    const { bridge, elephant, role, collider } = this;
    const step: Act = once(event => {
      role.state.isNotMove = true;
      this.hasMoreOpportunitiesPlay = false;
      const fall = call(() => {
        bridge.run(together(moveBy(1, 0, -1000), fadeOut(0.3)));
        display(role, 'role_4');
        elephant.children[0].active = true;
        lost(event, 2);
      });
      elephant.run(sequence(moveBy(1, 150, 0), fall, moveBy(1, 0, -170)));
    });
    // Whoever has hold of him means to help him off.
    tap(elephant, event => isHome(role) && step(event));
    drag(role, takenOff, () => {
      solved();
      this.node.adopt(role);
      stayAt(role, collider, 0);
      animate(role, ['role_2', 'role_3'], 0.4, { wrapMode: 'loop' });
      const arrive = call(() => {
        display(role, 'role_5');
        right(role, 1.55);
      });
      // The bridge sags, and he with it.
      role.run(sequence(moveBy(0.2, 36, 0), jumpBy(1.3, 228, 0, -42), moveBy(0.5, 86, 0), arrive));
    });
  }
}
