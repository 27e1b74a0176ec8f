import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const places = [-214, 0, 214, 428];

export default levelScene(
  '最贵的小狗是哪只？',
  sprite('', 'railway', { at: [0, -60] }),
  node(
    'dogs',
    { at: [0, -110] },
    ...places.map((x, index) => sprite('', `dog${index + 1}`, { at: [x, 95] })),
    ...places.map((x, index) => sprite('', `wagon${index + 1}`, { at: [x, -90] })),
  ),
);

export const texts: LevelTexts = {
  win: '特等座上，坐着狗狗大明星！',
  over: '小狗摇摇尾巴：我没那么金贵',
  tips: ['牌子上写着“特等座”，它指着哪边？', '把画面往左拖，点戴皇冠的小狗'],
  share: '一火车小狗，票价可差得远呢！',
};
