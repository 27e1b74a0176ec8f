import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '公主的画像被拉宽了，快还原',
  sprite('museum', 'museum', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [0, 59] }, node('girlCheckNode', { size: [580, 400] })),
  sprite('dumbbells', 'dumbbells', { at: [-195, -330] }),
  sprite('dog', 'dog', { at: [0, -330] }),
  sprite('pill', 'pill', { at: [195, -330] }),
);

export const texts: LevelTexts = {
  win: '这才是公主本来的样子！',
  over: '画框叹了口气：还不像她呀',
  tips: ['手机里的照片，你是怎么放大缩小的？', '两根手指放在画像两边，往中间捏'],
  share: '画像上的公主不开心：这哪里是我？',
};
