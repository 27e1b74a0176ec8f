import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪只小狗最贵？',
  sprite('', 'railway', { at: [0, -60] }),
  node(
    'dogs',
    { at: [0, -110] },
    sprite('', 'dog1', { at: [-214, 0] }),
    sprite('', 'dog2', { at: [0, 0] }),
    sprite('', 'dog3', { at: [214, 0] }),
    sprite('', 'dog4', { at: [428, 0] }),
  ),
);

export const texts: LevelTexts = {
  win: '特等座上，坐着狗狗大明星！',
  over: '这个价钱嘛……还不算贵',
  tips: ['这列火车，好像不止三节', '按住空地往左拖，点戴皇冠的小狗'],
  share: '最贵的小狗，你找得到吗？',
};
