import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小鬼老来挠他痒痒，帮帮他！',
  sprite('bg', 'bg1', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [91, 210] }),
  inFrame(
    sprite('', 'cloud', { at: [-168, 222], scale: 0.7, in: 'cloudArr' }),
    sprite('cloud', 'cloud', { at: [84, 196], in: 'cloudArr' }),
  ),
  sprite('ghost', 'ghost', { at: [150, -200] }),
  sprite('boy', 'boy1', { at: [-110, -262] }),
);

export const texts: LevelTexts = {
  win: '太阳一露脸，小鬼就溜了',
  over: '小鬼搓搓手：再来一轮！',
  tips: ['小鬼为什么只敢在暗处玩？', '把挡着太阳的那朵云拖开'],
  share: '小鬼到底怕什么？',
};
