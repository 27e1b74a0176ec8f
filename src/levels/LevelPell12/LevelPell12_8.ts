import { between, display, drag, level, Node, nothing, press, right, wrong } from '../../level/words.ts';

/** So far out of his hiding place one knows him. */
const SEEN = 120;

/** She counts, and somebody behind the curtain looks whether she cheats. */
export class LevelPell12_8 extends level({ boy: Node, boyCollider: Node, curtain: Node, girl: Node }) {
  openTouch() {
    const { boy, boyCollider, curtain, girl } = this;
    press([curtain, girl], wrong);
    const { x } = boy;
    drag(boy, () => false, nothing, {
      by: boyCollider,
      along: 'x',
      within: between({ xMax: x }),
      moved: event => {
        if (x - boy.x <= SEEN) return;
        display(boy, 'caught');
        display(girl, 'looking');
        right(event, 1.5);
      },
      miss: nothing,
    });
  }
}
