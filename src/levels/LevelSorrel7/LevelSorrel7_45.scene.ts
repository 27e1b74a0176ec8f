import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小马找不到妈妈了！她在哪儿？',
  sprite('airport', 'airport', { at: [0, -60] }),
  sprite(
    'wall',
    'wall',
    { at: [0, -15] },
    sprite('boyFlag', 'boyFlag', { at: [175, 200] }),
    node('doorCheckNode', { at: [-189, -78], size: [142, 350], leastGrip: 72 }),
    sprite('cup', 'cup', { at: [140, -315] }),
    sprite('girl', 'girl1', { at: [0, -210] }, node('cardCheckNode', { at: [-119, -64] })),
    sprite('girlFlag', 'girlFlag', { at: [-175, 200] }),
  ),
);

export const texts: LevelTexts = {
  win: '“女”加“马”，妈妈来啦！',
  over: '小马哭累了，歇口气接着哭',
  tips: ['她举着“马”字，拼成“妈”还缺什么？', '点左边门上方的“女”字'],
  share: '小马的妈妈去哪儿了？答案就写在墙上！',
};
