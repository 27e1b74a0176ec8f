import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '电视黑屏了，怎么看动画片？',
  sprite('bedroom', 'bedroom', { at: [0, -60] }),
  sprite('door', 'door', { at: [-212, -102] }),
  sprite(
    'tv',
    'tv',
    { at: [80, 76] },
    sprite('screen', 'screen1', { at: [0, 36], active: false }),
    sprite('boot', 'boot', { at: [150, -108], leastGrip: 80 }),
  ),
  sprite('head', 'head', { at: [80, 116], active: false }),
  sprite('bed', 'bed', { at: [-70, -298], scale: 0.94 }),
  sprite('girl', 'girl1', { at: [-150, -229] }),
  sprite('boy', 'boy1', { at: [0, -229] }),
  sprite('card', 'card', { at: [215, -340] }),
);

export const texts: LevelTexts = {
  win: '没坏，只是忘了开机！',
  over: '黑屏看到大结局，还挺深奥',
  tips: ['屏幕黑着，是坏了，还是没开？', '点电视右下角的开关'],
  share: '电视没坏，怎么就是不亮？',
};
