import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '皇上从来不笑，快逗笑他',
  sprite('', 'palace', { at: [0, -60] }),
  sprite('chair', 'chair', { at: [0, -60] }),
  sprite(
    'role',
    'role_1',
    { at: [0, -70] },
    node('left', { at: [-92, -172], size: [86, 140] }),
    node('right', { at: [92, -172], size: [86, 140] }),
  ),
  sprite('shoe_1_1', 'shoe_1', { at: [-92, -226] }),
  sprite('shoe_1_2', 'shoe_1', { at: [92, -226] }),
  sprite('shoe_2_1', 'shoe_2', { at: [-92, -242] }),
  sprite('shoe_2_2', 'shoe_2', { at: [92, -242] }),
  sprite('money', 'money', { at: [-232, -200] }),
  sprite('ice', 'ice', { at: [-232, -350] }),
  sprite('feather', 'feather', { at: [232, -290] }),
);

export const texts: LevelTexts = {
  win: '羽毛出马，皇上绷不住啦！',
  over: '皇上清清嗓子：朕可没笑',
  tips: ['地上那根羽毛，能派什么用场？', '先把一只靴子拖走，再把羽毛拖到他的脚底'],
  share: '讲什么笑话都没用，皇上就是板着脸！',
};
