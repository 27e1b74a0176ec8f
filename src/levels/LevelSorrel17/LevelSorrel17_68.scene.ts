import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鲨鱼来了，快救救青蛙！',
  sprite('', 'bay', { at: [0, -60] }),
  inFrame(
    sprite('frog', 'frog', { at: [140, -117] }),
    sprite('shark', 'shark', { at: [-130, -124] }),
    sprite('water', 'water', { at: [0, -357] }),
  ),
);

export const texts: LevelTexts = {
  win: '没有水，鲨鱼也没辙！',
  over: '鲨鱼咧嘴一笑，牙刷得真白',
  tips: ['鲨鱼离不开什么？', '把海水一直往下拖'],
  share: '鲨鱼张着大嘴，青蛙怎么办？',
};
