import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大灰狼要来了，快想办法！',
  sprite('farm', 'farm', { at: [0, -60] }),
  node(
    'sheeps',
    {},
    sprite('', 'sheep', { at: [0, 125] }),
    sprite('', 'sheep', { at: [-175, 78] }),
    sprite('', 'sheep', { at: [190, 92] }),
  ),
  node(
    'handrails',
    { at: [0, -20] },
    sprite('', 'handrail', { at: [-195, 0] }),
    sprite('', 'handrail', { at: [195, 0] }),
    sprite('', 'gate', { at: [-175, -14] }),
  ),
  sprite('stone_1', 'stone', { at: [-200, -350] }),
  sprite('stone_2', 'stone', { at: [230, -240], scale: 0.6 }),
  sprite('wolf', 'wolf.sneaky', { at: [60, -300] }),
);

export const texts: LevelTexts = {
  win: '门关好了，做个好梦吧！',
  over: '小羊在梦里数狼：一只，两只……',
  tips: ['羊圈哪儿没关好？', '在门上快速往右一划'],
  share: '大灰狼就在门口，快来救小羊！',
};
