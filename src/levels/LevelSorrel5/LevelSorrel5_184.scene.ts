import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '灯泡不见了，找个东西装上！',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite(
    'doorBG',
    'doorBG',
    { at: [110, -270] },
    sprite('door2', 'door2', { at: [80, 0] }),
    sprite('door1', 'door1', { at: [-80, 0] }),
  ),
  sprite('sydney', 'pear', { at: [-20, -108] }),
  sprite('light', 'light', { at: [0, 205] }),
  sprite('bt', 'bt', { at: [225, 13] }),
);

export const texts: LevelTexts = {
  win: '梨子灯泡，又亮又甜！',
  over: '黑灯瞎火，老鼠踩了自己尾巴',
  tips: ['灯泡长什么样？上面圆，还是下面圆？', '把梨拖到吊灯下面'],
  share: '厨房黑漆漆，晚饭怎么做？',
};
