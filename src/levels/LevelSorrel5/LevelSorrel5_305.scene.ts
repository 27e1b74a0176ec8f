import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '毛绒闹钟不会响，怎么叫醒她？',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('cupboard', 'cupboard', { at: [164, -80] }),
  sprite('water', 'water', { at: [233, 110] }),
  sprite('bed', 'bed', { at: [-10, -255] }),
  sprite('face', 'face', { at: [-10, -255], active: false }),
  node('headCheckNode', { at: [-160, -195], size: [110, 110] }),
  sprite('bedspread', 'bedspread1', { at: [65, -285] }),
  sprite('clock', 'clock', { at: [120, 130] }),
);

export const texts: LevelTexts = {
  win: '不会响，但是会从天而降！',
  over: '窗外的太阳倒先喊累了',
  tips: ['毛绒闹钟软软的，落到头上会怎样？', '把毛绒闹钟拖到她头上'],
  share: '一只不会响的闹钟，到底有什么用？',
};
