import {
  display,
  drag,
  dragDecoy,
  fill,
  lastOf,
  level,
  Node,
  nothing,
  onto,
  press,
  puzzled,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Her costume stayed at home, but the beach has all that a dancer needs. */
export class LevelPell12_6 extends level({
  setting: Node,
  girl: Node,
  love: Node,
  ask: Node,
  grass: Node,
  hula_skirt: Node,
  coco_1: Node,
  coco_2: Node,
  coco_1_collider: Node,
  coco_2_collider: Node,
}) {
  openTouch() {
    const { girl, love, ask, grass, hula_skirt } = this;
    press([girl, love], wrong);
    press(this.setting, puzzled);
    dragDecoy(ask);

    const dressed = lastOf(3, event => {
      love.active = ask.active = false;
      display(girl, 'dancing');
      right(event, 1.5);
    });
    const wear = (event: TouchEvent) => {
      grass.active = false;
      hula_skirt.opacity = 255;
      dressed(event);
    };
    drag(grass, onto(hula_skirt, girl), wear);
    fill([this.coco_1, this.coco_2], [this.coco_1_collider, this.coco_2_collider], nothing, { placed: dressed });
  }
}
