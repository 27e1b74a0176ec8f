import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '掉进深坑了，怎么上来？',
  sprite('', 'sky', { at: [0, -60] }),
  sprite('wood', 'wood', { at: [-185, 40] }),
  sprite('man', 'man', { at: [19, -258] }),
  node('pit', { at: [19, -197], size: [252, 424], clips: true }, sprite('water', 'water', { at: [0, -363] })),
  // Whatever is let go in here, or right above, falls to him.
  node('shaft', { at: [19, -45], size: [140, 300] }),
  sprite('ground', 'ground', { at: [0, -197] }),
  sprite('stone', 'stone', { at: [220, 42] }),
  sprite('rain', 'rain1', { at: [0, 90] }),
  sprite('cloud', 'cloud', { at: [-165, 222] }),
);

export const texts: LevelTexts = {
  win: '水涨船高，浮到坑口啦！',
  over: '云都替他急哭了',
  tips: ['雨水越积越多，什么东西能浮起来？', '把木头拖给坑里的人'],
  share: '掉进坑里，偏偏又下雨了！',
};
