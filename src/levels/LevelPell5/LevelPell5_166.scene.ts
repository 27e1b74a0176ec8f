import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '人太多了，他怎么快点取到钱？',
  sprite('', 'bank', { at: [0, -60] }),
  sprite('machine', 'machine', { at: [120, 180] }),
  node('', { at: [-170, -300], size: [130, 190], in: 'free' }),
  node('', { at: [0, -300], size: [130, 190], in: 'free' }),
  node(
    'role',
    {},
    sprite('', 'role_2', { at: [-170, -60] }),
    sprite('', 'role_2', { at: [0, -60] }),
    sprite('', 'role_2', { at: [170, -300] }),
  ),
  sprite('role_1', 'role_1', { at: [170, -60] }),
);

export const texts: LevelTexts = {
  win: '三个连成一排，消！',
  over: '取款机笑眯眯：请排队哦',
  tips: ['地上的格子像什么游戏？', '把他往下拖，和下面的姑娘换个位置'],
  share: '排队取钱，也能像玩游戏一样？',
};
