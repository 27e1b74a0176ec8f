import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁戴着蝴蝶结？让大家看看',
  sprite('snow', 'snow', { at: [0, -60] }),
  ...[-142, 142].flatMap((x, index) => [
    sprite(`girl${index + 1}`, 'girl', { at: [x, -200] }),
    sprite(`skirt${index + 1}`, 'skirt1', { at: [x, -40] }),
  ]),
  sprite('circle', 'circle', { at: [0, -12], active: false }),
);

export const texts: LevelTexts = {
  win: '蝴蝶结藏在这顶帽子下面！',
  over: '姐妹俩直乐：这才到哪儿呀',
  tips: ['戴在头上的东西，会被什么遮住？', '在两顶帽子上各往上一划，都掀开看看'],
  share: '这对双胞胎，你分得清吗？',
};
