import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { hall, suspect } from './gates.ts';

export default levelScene(
  '新娘的戒指不见了，快找出来！',
  node(
    'mainLayer',
    {},
    hall,
    suspect(1, 'girl1', -123, sprite('clothe1', 'clothe1')),
    suspect(2, 'girl2', 100, sprite('clothe2', 'clothe2'), sprite('ring', 'ring', { at: [0, -116], in: 'evidence' })),
    sprite('bt', 'bt', { at: [460, -174] }),
  ),
);

export const texts: LevelTexts = {
  win: '小花童替她收得好好的！',
  over: '婚礼进行曲放到一半，卡住了',
  tips: ['地上那根线，连到哪儿去了？', '点右边的小花童，把画面往左拖，点红按钮，照到戒指就点它'],
  share: '婚礼马上开始，谁看见戒指了？',
};
