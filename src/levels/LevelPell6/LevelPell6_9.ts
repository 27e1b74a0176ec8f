import { display, drag, goTo, level, Node, press, right, touching, wrong } from '../../level/words.ts';

/** Two who long to hug, and an abyss between them. The loose rock fits into it. */
export class LevelPell6_9 extends level({
  mountain_1: Node,
  mountain_2: Node,
  mountain2: Node,
  water: Node,
  umbrella: Node,
  branch: Node,
  girl1: Node,
  boy1: Node,
  kiss: Node,
  rightCollider: Node,
}) {
  openTouch() {
    const { mountain2, water, umbrella, branch, girl1, boy1, kiss, rightCollider } = this;
    press([this.mountain_1, this.mountain_2], wrong);
    drag([branch, umbrella, water, mountain2, girl1, boy1], touching(mountain2, rightCollider), event => {
      goTo(mountain2, rightCollider, 0);
      display(mountain2, 'fitted');
      girl1.active = boy1.active = false;
      kiss.active = true;
      right(event);
    });
  }
}
