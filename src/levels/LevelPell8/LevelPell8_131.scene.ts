import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他没力气喊救命，帮帮他！',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('boat', 'boat', { at: [150, 130] }),
  sprite('role', 'role_1', { at: [-60, -130] }),
  sprite('bamboo', 'bamboo', { at: [-205, 95] }),
  sprite('crab', 'crab', { at: [190, -350] }),
  sprite('text_1', 'text_1', { at: [-150, 50], active: false }),
  sprite('text_2', 'text_2', { at: [70, 10], active: false }),
);

export const texts: LevelTexts = {
  win: '“哎哟”一声，全湖都醒了！',
  over: '船夫咂咂嘴，梦里正吃鱼呢',
  tips: ['什么时候人会忍不住大叫？', '把螃蟹拖给他，他一疼就会大叫'],
  share: '没力气喊救命，怎么让船夫听见？',
};
