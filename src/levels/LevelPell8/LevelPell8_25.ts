import { decoy, display, drag, goTo, level, Node, right, touching } from '../../level/words.ts';

/** Nothing keeps this rain off; but above the cloud the sun is shining. */
export class LevelPell8_25 extends level({
  cloud: Node,
  role: Node,
  glasses: Node,
  hat: Node,
  life_ring: Node,
}) {
  openTouch() {
    const { cloud, role, glasses } = this;
    decoy(cloud);
    drag([role, glasses, this.hat, this.life_ring], touching(role.children[0], cloud), event => {
      display(role, 'role_2');
      glasses.active = false;
      goTo(role, cloud.children[0]);
      right(event, 2);
    });
  }
}
