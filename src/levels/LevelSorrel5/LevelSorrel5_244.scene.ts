import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '她刚唱完戏，怎么卸妆最快？',
  sprite('theatre', 'theatre', { at: [0, -60] }),
  sprite('man', 'man1', { at: [75, -85] }, nameTag('A', [0, -197], 124)),
  sprite('girl', 'girl1', { at: [-95, -110] }, nameTag('B', [0, -172])),
  // Held over her, half of it would be hers: its canopy and its stick.
  node('canopy', { at: [20, 25], size: [140, 74], in: 'umbrella' }),
  node('stick', { at: [-8, -85], size: [36, 150], in: 'umbrella' }),
  sprite('ice', 'ice', { at: [-215, -335] }),
  sprite('vip', 'vip', { at: [205, -335] }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '雨水一冲，原来是你呀！',
  over: '并肩站了半天，他愣是没认出来',
  tips: ['天上不是正下着水吗？', '按住撑伞的他往右一划，把伞挪开'],
  share: '没有卸妆水，脸上的油彩怎么洗掉？',
};
