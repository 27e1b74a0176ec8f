import {
  display,
  drag,
  goHome,
  goTo,
  inTurn,
  isSeen,
  level,
  Node,
  nothing,
  onPurpose,
  onto,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** The fuse is burning, and grandfather is asleep. What stands there is as strong as it is old. */
export class LevelPell8_124 extends level({ chest: Node, bomb: Node, efficacy: Node, role: Node, chestParent: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { chest, bomb, efficacy, role } = this;
    const bang = inTurn(() => {
      bomb.active = false;
      efficacy.active = true;
      display(role, 'role_2');
    }, wrong);
    tap(role.children[0], bang);
    const shut = () => {
      goTo(bomb, { x: chest.x, y: chest.y - 25 }, 0);
      this.chestParent.adopt(chest);
      display(chest, 'chest_1');
      right(chest, 2);
    };
    drag(bomb, onto(chest), shut, { miss: onPurpose(bang) });
    // Who would rather not touch the bomb may put the chest over it.
    const cover = () => {
      goHome(chest, 0);
      shut();
    };
    drag(chest, () => !isSeen(bomb, chest), cover, { miss: nothing });
  }
}
