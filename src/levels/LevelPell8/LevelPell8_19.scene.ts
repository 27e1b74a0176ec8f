import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他在说谎！怎么拆穿他？',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('role', 'role.smug', { at: [80, 0] }),
  // As much of the nose as was not pulled out yet is still in the face.
  node(
    'face',
    { at: [56, -23], size: [320, 120], anchor: [1, 0.5], clips: true },
    sprite('nose', 'nose', { at: [-30, 0], anchor: [0, 0.5] }),
  ),
  node('collider', { at: [26, -23], size: [130, 110] }),
  sprite('table', 'table', { at: [0, -278] }),
  sprite('money', 'money', { at: [-185, -315] }),
  sprite('girl', 'girl', { at: [0, -300], rotation: -5 }),
  sprite('bomb', 'bomb', { at: [190, -305] }),
);

export const texts: LevelTexts = {
  win: '鼻子变长啦，还说没偷吃！',
  over: '他抹抹嘴：谁看见我吃了？',
  tips: ['说谎的人，哪里会变长？', '拉住他的鼻子往左，拉得长长的'],
  share: '蛋糕到底是谁偷吃的？快来拆穿他！',
};
