import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帐篷里开派对，他怎么进去？',
  sprite('camp', 'camp', { at: [0, -60] }),
  inFrame(
    sprite('sun', 'sun', { at: [30, 215] }),
    sprite('tribal', 'tribal', { at: [-115, -20] }),
    sprite('cloud', 'cloud', { at: [40, 205] }),
  ),
  sprite('soldiers1', 'soldiers1', { at: [-222, -225] }),
  sprite('soldiers2', 'soldiers1', { at: [-8, -225] }),
  sprite('stone', 'stone', { at: [110, -220] }),
  sprite('boy', 'boy1_1', { at: [205, -290] }),
);

export const texts: LevelTexts = {
  win: '晒晒太阳，白床单变金斗篷！',
  over: '帐篷里音乐一响，他脚就痒',
  tips: ['白床单要怎样才会金灿灿？', '先把云拖开，再把他往左拖进帐篷'],
  share: '没有金斗篷，怎么混进派对？',
};
