import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '停电了！怎么才能亮起来？',
  sprite('bathroom', 'bathroom', { at: [0, -60] }),
  sprite('lamp', 'lamp', { at: [40, 210] }),
  sprite('shower', 'shower', { at: [-175, 165] }),
  sprite('girl', 'girl1', { at: [-175, -110] }),
  sprite('switchSpr', 'switch1', { at: [220, 60] }),
  sprite('phone', 'phone', { at: [-85, -300] }),
  sprite('wallet', 'wallet', { at: [-200, -354] }),
  sprite('blackLayer', 'dark', { at: [0, -60] }),
  sprite('chest', 'chest1', { at: [140, -260] }),
);

export const texts: LevelTexts = {
  win: '一箱金子，比电灯还亮！',
  over: '黑得连影子都走丢了',
  tips: ['箱子缝里透着光，盖子该怎么掀开？', '按住箱子盖往上一划'],
  share: '停电了也不怕，浴室里什么会发光？',
};
