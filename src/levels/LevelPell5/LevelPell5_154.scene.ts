import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const parked = (picture: string, y: number) =>
  node('', { at: [0, y] }, ...row(3, 186, x => sprite('', picture, { at: [x, 0] })));

export default levelScene(
  '有辆车跟大家不一样，找出来！',
  sprite('', 'garage', { at: [0, -60] }),
  sprite('car_4', 'car_4', { at: [186, -48] }),
  node('car', {}, parked('car_1', 150), parked('car_2', -80), parked('car_3', -310)),
);

export const texts: LevelTexts = {
  win: '上了发条的玩具车，嘀嘀！',
  over: '九辆车都憋着，谁也不嘀一声',
  tips: ['有辆车的车顶上，怎么多出一个圈？', '把中间一层最右边的出租车拖开'],
  share: '停车场里九辆车，哪辆不一样？',
};
