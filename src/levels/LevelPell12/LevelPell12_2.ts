import { almostTap, display, drag, dragDecoy, level, Node, onto, right, swipe, vanishInto } from '../../level/words.ts';

/** She paints a surprise, and a camera looks on. It can be turned away, or the picture hidden in the wardrobe. */
export class LevelPell12_2 extends level({
  girl: Node,
  sark: Node,
  open: Node,
  wardrobe: Node,
  collider: Node,
  camera_1: Node,
  camera_2: Node,
  camera_3: Node,
}) {
  openTouch() {
    const { girl, sark, open, wardrobe, collider, camera_1, camera_2, camera_3 } = this;
    const look = (camera: Node) => {
      for (const each of [camera_1, camera_2, camera_3]) each.active = each === camera;
    };
    swipe(collider, 'left', () => look(camera_2), { tap: almostTap(collider) });
    swipe(collider, ['right', 'up'], () => {
      look(camera_3);
      display(girl, 'glad');
      right(camera_3, 1.5);
    });
    swipe(open, 'right', () => {
      open.opacity = 255;
    });
    drag(sark, onto(wardrobe), () => {
      vanishInto(sark, wardrobe);
      display(girl, 'glad');
      right(wardrobe, 1.5);
    });
    dragDecoy(girl);
  }
}
