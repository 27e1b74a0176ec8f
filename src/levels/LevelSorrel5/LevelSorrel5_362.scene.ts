import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '枕头大战，帮小个子赢！',
  sprite('', 'ring', { at: [0, -60] }),
  sprite('man', 'man1', { at: [106, -355], anchor: [0.5, 0] }),
  sprite('boy2', 'boy4', { at: [-165, -365], anchor: [0.5, 0], active: false }),
  sprite(
    'boy',
    'boy1',
    { at: [-150, -365], anchor: [0.5, 0] },
    node('boyCheckNode', { at: [0, 115], size: [180, 230] }),
    node('pantsCheckNode', { at: [0, 52], size: [90, 72] }),
  ),
);

export const texts: LevelTexts = {
  win: '大小一变，小个子赢啦！',
  over: '枕头里的羽毛都在喊加油',
  tips: ['大个子赢在哪里？', '用两根手指把小个子放大，越大越好'],
  share: '小个子对大个子，谁的枕头厉害？',
};
