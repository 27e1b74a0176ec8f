import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把气球吹得大大的',
  sprite('party', 'party', { at: [0, -60] }),
  sprite(
    'balloon',
    'balloon_small',
    { at: [-70, -190], anchor: [0.5, 0.03] },
    sprite('hole', 'hole', { at: [40, 94] }),
    sprite('air', 'air', { at: [148, 92], active: false }),
  ),
  node(
    'pump',
    { at: [200, -204] },
    sprite('handle', 'handle', { at: [0, 0] }),
    sprite('inflation', 'inflation', { at: [0, -104] }),
  ),
);

export const texts: LevelTexts = {
  win: '两指合作，气球好大呀！',
  over: '气球刚抬起头，又趴下了',
  tips: ['气球在漏气，拿什么堵住？', '一根手指堵住漏气的地方，另一根把打气筒上下拖'],
  share: '这个气球怎么都吹不大，你来试试？',
};
