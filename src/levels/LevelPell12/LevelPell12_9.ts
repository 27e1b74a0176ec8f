import { Mask } from '../../engine/mask.ts';
import {
  between,
  drag,
  eachFrame,
  isHome,
  level,
  Node,
  nothing,
  OneFinger,
  press,
  progress,
  right,
  type TouchEvent,
  wield,
  wrong,
} from '../../level/words.ts';

/** So many pixels beside the middle still count as half. */
const NEAR = 50;
/** A line that is so near to the other edge leaves nothing of the angel. */
const EDGE = { devil: 30, cat: 70 };

/** Two lines draw other faces over the angel's. The devil's has to come halfway. */
export class LevelPell12_9 extends level({
  girl_1: Node,
  girl_2: Node,
  girl_3: Node,
  line_1: Node,
  line_2: Node,
  mask_1: Node,
  mask_2: Mask,
  mask_3: Mask,
}) {
  openTouch() {
    const { girl_1, girl_2, girl_3, line_1, line_2, mask_1, mask_2, mask_3 } = this;
    const half = girl_1.width / 2;
    const { x: middle } = mask_1;
    press(mask_1, wrong);
    const guard = new OneFinger();
    const isHalf = () => Math.abs(line_1.x - middle) < NEAR;
    const toTheLeft = between({ xMin: -half, xMax: line_1.x });
    const showFaces = () => {
      const angel = isHome(line_1) ? Math.max(middle, line_2.x + half) : Math.min(middle, line_1.x - half);
      this.show(mask_1, girl_1, angel);
      this.show(mask_2.node, girl_2, line_2.x - half);
      this.show(mask_3.node, girl_3, line_1.x + half);
      this.pierce(mask_3, line_1.x < EDGE.devil - half);
      this.pierce(mask_2, line_2.x > half - EDGE.cat);
    };
    const share = (event: TouchEvent) => {
      line_1.x = middle;
      showFaces();
      right(event, 1.5);
    };
    // Pulled too short it counts, but it is the right way.
    drag(line_1, isHalf, share, { along: 'x', within: toTheLeft, guard, moved: progress });
    wield(line_2, nothing, { along: 'x', within: between({ xMin: line_2.x, xMax: half }), guard });
    eachFrame(showFaces);
  }

  /** Moves the window, and not what one sees through it. */
  private show(window: Node, girl: Node, x: number) {
    window.x = x;
    girl.x = -x;
  }

  /** Through a hole in the whole face one reads what is behind. */
  private pierce(mask: Mask, isWhole: boolean) {
    mask.inverted = isWhole;
    mask.shape = isWhole ? 'picture' : 'box';
  }
}
