import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '捉迷藏！快把变色龙藏好',
  sprite('', 'garden', { at: [0, -60] }),
  sprite('role_3', 'role_3', { at: [-165, -40] }),
  sprite('role_1', 'role_1', { at: [180, -24] }),
  sprite('grass_1', 'grass_1', { at: [180, -106] }),
  sprite('leaf', 'leaf', { at: [-160, -318] }),
  sprite('dragon_2', 'dragon_2', { at: [100, -255] }),
  sprite('grass_2', 'grass_2', { at: [185, -372] }),
);

export const texts: LevelTexts = {
  win: '在哪儿呀？完全看不见！',
  over: '这么显眼，路过的都想打招呼',
  tips: ['变色龙的颜色，跟着谁变？', '把大叶子拖给变色龙，让它趴着'],
  share: '粉红色的变色龙，要怎么藏起来？',
};
