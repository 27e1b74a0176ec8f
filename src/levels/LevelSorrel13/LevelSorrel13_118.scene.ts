import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '点一点最大的鱼',
  sprite('', 'reef', { at: [0, -60] }),
  // From the smallest to the largest; a small one swims before a large one.
  inFrame(
    sprite('fish1', 'fish1', { at: [-190, 214], in: 'fishArr', depth: 3 }),
    sprite('fish2', 'fish2', { at: [150, 150], in: 'fishArr', depth: 2 }),
    sprite('fish3', 'fish3', { at: [-130, 20], in: 'fishArr', depth: 1 }),
    sprite('fish4', 'fish4', { at: [60, -190], in: 'fishArr' }),
  ),
);

export const texts: LevelTexts = {
  win: '嗝！这下数它最大啦',
  over: '海螺呜呜吹：有请最大的鱼！',
  tips: ['大鱼吃了什么，才长得那么大？', '把别的鱼都拖给最大的那条吃掉，再点它'],
  share: '海里哪条鱼最大？可不能只看个头！',
};
