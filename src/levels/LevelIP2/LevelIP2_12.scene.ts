import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '想坐王子的马车，帮她找出来！',
  sprite('farm', 'farm', { at: [0, -60] }),
  sprite('flag', 'flag', { at: [-125, 23] }),
  sprite('car2', 'car2', { at: [-125, -75] }),
  sprite('grass', 'grass', { at: [-115, -115] }),
  sprite('car1', 'car1', { at: [-135, -195] }),
  sprite('man', 'man', { at: [105, -278] }),
  sprite('girl', 'girl', { at: [215, -288] }),
);

export const texts: LevelTexts = {
  win: '拨开树丛，马车等着她呢！',
  over: '她提好了裙边，就等上车了',
  tips: ['树丛上头露出的金星，是谁家的？', '先把干草车拖出画面，再把树丛拖出画面'],
  share: '马车藏得真好，你能找到吗？',
};
