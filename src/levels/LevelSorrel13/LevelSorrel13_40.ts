import { jumpTo } from '../../engine/actions.ts';
import { between, click, display, drag, dragDecoy, level, Node, right, tapDecoy } from '../../level/words.ts';
import { halfway } from './halfway.ts';

/** The budgie warms itself behind the chimney, which can be pushed along the roof. */
export class LevelSorrel13_40 extends level({
  bird: Node,
  cage: Node,
  house1: Node,
  house2: Node,
  boy: Node,
}) {
  openTouch() {
    const { bird, house1, boy } = this;
    dragDecoy(this.cage);
    tapDecoy(this.house2, boy);
    const find = () => {
      click();
      right(bird);
      display(boy, 'glad');
      bird.run(jumpTo(0.6, boy.x - 70, boy.y + 60, 60));
    };
    const rail = between({ xMin: -143, xMax: 12 });
    const isAside = () => house1.x >= -8 || house1.x <= -123;
    drag(house1, isAside, find, { along: 'x', within: rail, back: 'never', miss: halfway });
  }
}
