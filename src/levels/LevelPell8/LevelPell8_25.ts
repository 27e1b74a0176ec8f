import { answerCalls, decoy, display, drag, goTo, level, Node, overlap, right } from '../../level/words.ts';

/** Nothing keeps this rain off; but above the cloud the sun is shining. */
export class LevelPell8_25 extends level({
  cloud: Node,
  role: Node,
  glasses: Node,
  hat: Node,
  life_ring: Node,
  sunshine: Node,
}) {
  openTouch() {
    const { cloud, role, glasses, sunshine } = this;
    const [feet] = role.children;
    decoy(cloud);
    answerCalls(role, cloud);
    const isAbove = () => overlap(feet, cloud) || overlap(feet, sunshine);
    drag([role, glasses, this.hat, this.life_ring], isAbove, event => {
      display(role, 'role_2');
      glasses.active = false;
      goTo(role, cloud.children[0]);
      right(event, 2);
    });
  }
}
