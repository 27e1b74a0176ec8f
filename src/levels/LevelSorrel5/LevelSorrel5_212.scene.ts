import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '爸爸一身泥，怎么进帐篷？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [120, -130] }, node('girlCheckNode', { at: [10, -20], size: [240, 260] })),
  node('boyCheckNode', { at: [-175, -200], size: [200, 380] }, sprite('man', 'man1'), sprite('mud', 'mud')),
  sprite('fight', 'fight', { at: [60, -150], active: false }),
);

export const texts: LevelTexts = {
  win: '擦得干干净净，欢迎进来！',
  over: '女儿把门一拦：就这样进来？',
  tips: ['她不是不让爸爸进，是不让什么进？', '用手指在泥上来回擦，把爸爸擦干净'],
  share: '爸爸被女儿拦在帐篷外，怎么办？',
};
