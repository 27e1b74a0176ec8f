import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '坏蛋把她关起来了，快救人！',
  sprite('castle', 'castle', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [130, -160] }),
  sprite('door', 'door', { at: [130, -135] }),
  sprite('prison', 'prison', { at: [135, 5] }),
  sprite('lock', 'lock', { at: [217, -165], scale: 0.88 }),
  sprite('man', 'man', { at: [-138, -210] }),
  sprite('key', 'key', { at: [-50, -212] }),
);

export const texts: LevelTexts = {
  win: '坏蛋还在打呼噜，她自由啦！',
  over: '坏蛋睡得正香，门锁得正紧',
  tips: ['坏蛋的睡帽上挂着什么？', '把睡帽上的钥匙拖到锁上'],
  share: '坏蛋把钥匙藏在哪儿了？',
};
