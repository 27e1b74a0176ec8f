import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '是谁把睡美人叮醒了？',
  sprite('chamber', 'chamber', { at: [0, -60] }),
  sprite('bees', 'bees', { at: [-200, 190] }),
  sprite('butterfly', 'butterfly', { at: [-60, 70] }),
  sprite('mosquitoes1', 'mosquitoes1', { at: [60, 200] }),
  sprite('mosquitoes2', 'mosquitoes2', { at: [205, 90] }),
  sprite('girl', 'girl', { at: [0, -222] }),
);

export const texts: LevelTexts = {
  win: '只有雌蚊子才叮人！',
  over: '冤枉啊，这位可没下嘴',
  tips: ['蚊子也分先生和女士，都叮人吗？', '点一下穿裙子的那只蚊子'],
  share: '公主睡得正香，谁来叮了一口？',
};
