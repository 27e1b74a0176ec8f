import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '王子来接她了，帮她找到他的车',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('flag', 'flag', { at: [83, -92] }),
  sprite('car2', 'car2', { at: [104, -97] }),
  sprite('grass', 'grass', { at: [112, -161] }),
  sprite('car1', 'car1', { at: [125, -190] }),
  sprite('man', 'man', { at: [-105, -270] }),
  sprite('girl', 'girl', { at: [-215, -290] }),
);

export const texts: LevelTexts = {
  win: '王子的跑车藏在树丛后面！',
  over: '王子按按车钥匙：听见没？',
  tips: ['树丛上头飘着什么旗？', '先把送货车拖出画面，再把树丛拖出画面'],
  share: '王子说他有车，车在哪儿呢？',
};
