import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '踩水坑踩成小花脸，快擦干净',
  sprite('street', 'street', { at: [0, -60] }),
  sprite(
    'girl1',
    'girl1',
    { at: [-110, -70] },
    sprite('mud', 'mud', { at: [0, 62] }),
    node('girlCheckNode_1', { at: [0, 70], size: [190, 190] }),
  ),
  sprite('girl3', 'girl3', { at: [165, -40], active: false }),
  sprite('spa', 'spa', { at: [165, -180] }, node('waterCheckNode', { at: [0, 70], size: [200, 80] })),
  sprite('soap', 'soap', { at: [-210, -345] }),
  sprite('towel', 'towel', { at: [40, -340] }),
);

export const texts: LevelTexts = {
  win: '手指擦一擦，小脸亮晶晶！',
  over: '泥巴在她脸上安了家',
  tips: ['地上的毛巾和“肥皂”，哪样能用？', '用手指在她脸上来回擦'],
  share: '毛巾比脸还脏，这可怎么擦？',
};
