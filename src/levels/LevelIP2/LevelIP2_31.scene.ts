import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪个是真雪人？快揭穿假的！',
  sprite('field', 'field', { at: [0, -60] }),
  sprite('snowman', 'snowman', { at: [-148, -190] }),
  sprite(
    'bear',
    'bear',
    { at: [132, -190] },
    sprite('snow', 'snowman'),
    node('bearCheckNode', { at: [0, -10], size: [330, 320] }),
  ),
);

export const texts: LevelTexts = {
  win: '雪一擦掉，原来是只小熊！',
  over: '一个比一个像，连围巾都同款',
  tips: ['雪人会长尾巴吗？', '用手指来回擦右边的雪人，把雪擦掉'],
  share: '雪地里多了一个雪人，谁在假扮？',
};
