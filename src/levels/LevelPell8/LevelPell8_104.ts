import { decoy, display, drag, goTo, inSight, isSeen, level, Node, overlap, pull, right } from '../../level/words.ts';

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
    const { role, feather, shoe_1_1, shoe_1_2, shoe_2_1, shoe_2_2 } = this;
    // Wherever he pulled them to, boots that are off come to rest on the carpet.
    const dropBoots = () => {
      if (isSeen(this.left, shoe_2_1)) putDown(shoe_1_1, shoe_2_1, -212);
      if (isSeen(this.right, shoe_2_2)) putDown(shoe_1_2, shoe_2_2, 212);
    };
    const putDown = (leg: Node, boot: Node, x: number) => {
      goTo(leg, { x, y: -284 });
      goTo(boot, { x, y: -300 });
    };
    const tickles = (sole: Node, shoe: Node) => overlap(feather, sole) && isSeen(sole, shoe);
    decoy(role);
    drag(
      [this.money, this.ice, feather],
      () => tickles(this.right, shoe_2_2) || tickles(this.left, shoe_2_1),
      event => {
        display(role, 'role_2');
        dropBoots();
        right(event, 1.55);
      },
    );
    for (const [leg, boot] of [
      [shoe_1_1, shoe_2_1],
      [shoe_1_2, shoe_2_2],
    ]) {
      pull(leg, { by: boot, ...inSight });
      pull(boot, { by: leg, ...inSight });
    }
  }
}
