import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { hall, suspect } from './gates.ts';

export default levelScene(
  '大雪天进不了家门，快找钥匙！',
  node(
    'mainLayer',
    {},
    hall,
    suspect(1, 'girl1', -192, sprite('clothe1', 'clothe1'), sprite('key', 'key', { at: [0, -100], in: 'evidence' })),
    suspect(2, 'man2', 0, sprite('clothe2', 'clothe2')),
    suspect(3, 'door3', 192, sprite('clothe3', 'clothe3')),
    sprite('bt', 'bt', { at: [460, -174] }),
  ),
);

export const texts: LevelTexts = {
  win: '原来一直在妈妈兜里，回家！',
  over: '他俩同时说：不是你拿着吗？',
  tips: ['口袋太多摸不到，什么能看穿口袋？', '点左边的妈妈，把画面往左拖，点红按钮，照到钥匙就点它'],
  share: '外面下大雪，他们却进不了家门！',
};
