import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '龙卷风来了，快躲起来！',
  sprite('floor', 'floor', { at: [0, -60] }),
  sprite('wind', 'wind', { at: [150, 145] }),
  sprite('ground', 'ground_1', { at: [0, -38], anchor: [0.5, 1], scale: 0.4, leastGrip: 180 }),
  sprite('role', 'role', { at: [-192, 38] }),
  sprite('grass', 'grass', { at: [200, -40] }),
);

export const texts: LevelTexts = {
  win: '躲进地洞，龙卷风扑了空！',
  over: '龙卷风鼓着腮帮子：我来啦',
  tips: ['点一点地洞，会怎么样？洞口又拿什么盖？', '点地洞，点到最大，把兔子拖进去，再把草皮拖上去盖好'],
  share: '天边卷来一阵大风，小兔子慌了！',
};
