import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他心碎了，需要一点爱',
  sprite('quay', 'quay', { at: [0, -60] }),
  node(
    'checkNode',
    { at: [0, -60], size: [580, 700] },
    sprite('man', 'man1', { at: [0, -185] }),
    sprite('heart', 'heart1', { at: [0, 160], scale: 0.95 }),
  ),
);

export const texts: LevelTexts = {
  win: '心拼好了，又相信爱情啦！',
  over: '眼泪滴答滴答，玫瑰喝饱了',
  tips: ['心碎成两半，一根手指够用吗？', '两根手指同时按住两半，往中间捏'],
  share: '他的心碎了一地，快来帮忙拼',
};
