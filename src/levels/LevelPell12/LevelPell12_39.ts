import { display, level, Node, press, right, swipe, wrong } from '../../level/words.ts';

/** The puppy wants out, and he is too comfortable to get up; but he has long legs. */
export class LevelPell12_39 extends level({ boy_1: Node, girl: Node, boy_2_foot: Node, colliderNode: Node }) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy_1, girl, boy_2_foot, colliderNode } = this;
    press([girl, boy_1], wrong);
    const bar = () => {
      display(boy_1, 'boy_2');
      boy_2_foot.active = true;
    };
    swipe(
      colliderNode,
      'up',
      event => {
        bar();
        right(event, 1.5);
      },
      { distance: 100 },
    );
  }
}
