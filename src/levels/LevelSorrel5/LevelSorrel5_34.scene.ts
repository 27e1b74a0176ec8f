import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '火警响了！快帮她换上消防服',
  node(
    'mainLayer',
    {},
    sprite('station', 'station', { at: [130, -60] }),
    sprite('girl', 'girl1', { at: [-60, -150] }),
    sprite('clothe1', 'clothe1', { at: [110, 112] }),
    sprite('clothe2', 'clothe2', { at: [245, 112] }),
    sprite('clothe3', 'clothe3', { at: [180, -330] }),
    sprite('clothe4', 'clothe4', { at: [440, 20] }),
  ),
);

export const texts: LevelTexts = {
  win: '消防服挂在右边，出发救火！',
  over: '警报喊红了脸：快点快点！',
  tips: ['这边全是宝宝的衣服，大人的挂在哪边？', '把画面往左拖，再把挂着的消防服拖给她'],
  share: '十秒钟穿好消防服，可衣服在哪儿？',
};
