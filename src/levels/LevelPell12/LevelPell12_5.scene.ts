import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她心里压着石头，让她开心点',
  node(
    'mainlayer',
    {},
    sprite('meadow', 'meadow', { at: [180, -60] }),
    sprite(
      'water',
      'water',
      { at: [-120, -300] },
      node('collider_1', { at: [-60, -10], size: [80, 110] }),
      node('collider_2', { at: [60, -10], size: [80, 110] }),
    ),
    sprite('girl_1', 'girl_1', { at: [175, -185] }),
    sprite('heart', 'heart', { at: [172, -232] }),
    sprite('clothes', 'clothes', { at: [470, -60] }),
  ),
);

export const texts: LevelTexts = {
  win: '扑通！心里的石头落了水',
  over: '她一叹气，云都低了几分',
  tips: ['她心口压着什么？放到哪儿才不会回来？', '把写着“愁”的石头拖到池塘里'],
  share: '她不开心，心里像压了块石头',
};
