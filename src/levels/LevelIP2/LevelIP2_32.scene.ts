import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小英雄擦破了皮，找找伤口',
  sprite('ward', 'ward', { at: [0, -60] }),
  sprite('rabbit', 'rabbit', { at: [-148, -175] }),
  sprite('mouse', 'mouse', { at: [140, -175] }),
);

export const texts: LevelTexts = {
  win: '转过来一看，伤口在这边！',
  over: '两位挺着胸，英雄从不喊疼',
  tips: ['它俩的另一面，你看过吗？', '按住小老鼠往左一划，让它转过去，再点它'],
  share: '小英雄来看医生，伤口藏在哪儿？',
};
