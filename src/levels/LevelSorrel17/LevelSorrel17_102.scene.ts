import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '坏人把她锁在屋里了，\n怎么逃出去？',
  sprite('wall', 'wall', { at: [0, -60] }),
  sprite('crack', 'crack', { at: [165, -60] }),
  sprite('girl', 'girl', { at: [-25, -165] }),
  sprite('book', 'book', { at: [-215, -345] }),
  sprite('hammer', 'hammer', { at: [-70, -350] }),
  sprite('gun', 'gun', { at: [75, -350] }),
  sprite('chip', 'chip', { at: [215, -335] }),
);

export const texts: LevelTexts = {
  win: '砸开墙，拔腿就跑！',
  over: '她转了三圈，还在屋里',
  tips: ['哪面墙看起来不太结实？', '把锤子拖到右边墙的裂缝上'],
  share: '门锁得死死的，还能从哪儿逃？',
};
