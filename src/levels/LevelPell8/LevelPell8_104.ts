import { decoy, display, drag, inSight, isSeen, level, Node, overlap, pull, right } from '../../level/words.ts';

/** He laughs at nothing in the world; but nobody has ever tried the soles of his feet. */
export class LevelPell8_104 extends level({
  role: Node,
  shoe_1_1: Node,
  shoe_1_2: Node,
  shoe_2_1: Node,
  shoe_2_2: Node,
  money: Node,
  feather: Node,
  ice: Node,
  left: Node,
  right: Node,
}) {
  openTouch() {
    const { role, feather, shoe_2_1, shoe_2_2 } = this;
    const tickles = (sole: Node, shoe: Node) => overlap(feather, sole) && isSeen(sole, shoe);
    decoy(role);
    drag(
      [this.money, this.ice, feather],
      () => tickles(this.right, shoe_2_2) || tickles(this.left, shoe_2_1),
      event => {
        display(role, 'role_2');
        right(event, 1.55);
      },
    );
    for (const [leg, boot] of [
      [this.shoe_1_1, shoe_2_1],
      [this.shoe_1_2, shoe_2_2],
    ]) {
      pull(leg, { by: boot, ...inSight });
      pull(boot, { by: leg, ...inSight });
    }
  }
}
