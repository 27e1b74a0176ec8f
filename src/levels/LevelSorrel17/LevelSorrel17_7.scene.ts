import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const egg = (list: string, x: number, y: number, scale: number, rotation = 0) =>
  sprite('egg', 'egg', { at: [x, y], scale, rotation, in: list });

export default levelScene(
  '哪个蛋最小？',
  sprite('barn', 'barn', { at: [0, -60] }),
  sprite('hen', 'hen', { at: [20, 36], scale: 1.3 }),
  egg('errorEggArr', -210, -150, 0.95, -8),
  egg('errorEggArr', -75, -165, 0.8, 6),
  egg('errorEggArr', 70, -160, 0.9, -4),
  egg('errorEggArr', 205, -155, 1, 10),
  egg('errorEggArr', 225, -330, 0.6, 4),
  egg('rightEggArr', -175, -320, 1.05, 6),
  sprite('rightEgg', 'egg', { at: [22, -335], scale: 0.42, rotation: 12, in: 'rightEggArr' }),
  sprite('cover', 'egg', { at: [20, -320], scale: 1.25, rotation: -5, in: 'rightEggArr' }),
);

export const texts: LevelTexts = {
  win: '大蛋底下，还有颗小不点！',
  over: '母鸡推推眼镜：个个都是宝',
  tips: ['哪颗蛋最占地方？它底下呢？', '拖开最大的蛋，点它下面的小蛋'],
  share: '一窝蛋有大有小，母鸡要考考你',
};
