import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太黑了，把灯弄亮吧',
  sprite('ground', 'ground', { at: [0, -60] }),
  sprite('bulb1', 'bulb1', { at: [0, 126] }),
  // The same bulb hangs upside down in the lamp.
  sprite('bulb1_1', 'bulb2', { at: [0, 112], rotation: 180, active: false }),
  sprite('inventor', 'inventor', { at: [-120, -208] }),
  sprite('black', 'black', { at: [0, -60] }),
  sprite('bulb2', 'bulb2', { at: [-120, 12] }),
);

export const texts: LevelTexts = {
  win: '灵光一闪，全屋都亮了！',
  over: '发明家又撞上了桌子角',
  tips: ['屋里哪儿还亮着一个灯泡？', '把他头顶上的“灵感”灯泡拖到灯上'],
  share: '灯泡坏了，怎么让屋子亮起来？',
};
