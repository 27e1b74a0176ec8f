import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎么把一整排土豆都收走？',
  sprite('', 'pantry', { at: [0, -60] }),
  inFrame(
    node('ball', { at: [-50, 157] }, ...row(6, 80, x => sprite('', 'ball', { at: [x, 0] }))),
    sprite('knife', 'knife', { at: [-180, -318] }),
    sprite('paint', 'paint', { at: [5, -318] }),
    sprite('rubber', 'rubber', { at: [180, -318] }),
    sprite('role', 'role', { at: [0, -60] }),
  ),
);

export const texts: LevelTexts = {
  win: '小钱包张开嘴，一扫而光！',
  over: '土豆们抱在一起：我们不搬家',
  tips: ['小钱包的拉链上少了什么？', '把拉链头拖到小钱包上'],
  share: '一整排土豆，谁能一口气吃光？',
};
