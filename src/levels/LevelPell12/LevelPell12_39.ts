import { almostTap, display, level, Node, press, right, swipe, type TouchEvent, wrong } from '../../level/words.ts';

/** The puppy wants out, and he is too comfortable to get up; but he has long legs. */
export class LevelPell12_39 extends level({
  boy_1: Node,
  girl: Node,
  chair: Node,
  boy_2_foot: Node,
  text: Node,
  colliderNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy_1, girl, chair, boy_2_foot, text, colliderNode } = this;
    press([girl, boy_1, chair, text], wrong);
    const bar = (event: TouchEvent) => {
      display(boy_1, 'boy_2');
      boy_2_foot.active = true;
      display(girl, 'girl_2');
      right(event, 1.5);
    };
    swipe(colliderNode, ['up', 'left'], bar, { tap: almostTap(colliderNode) });
  }
}
