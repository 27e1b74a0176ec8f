import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '危险！水要溢出来啦',
  sprite('', 'kitchen', { at: [0, -60] }),
  sprite('pot', 'pot', { at: [-20, 10] }),
  sprite('on', 'on', { at: [-20, -210] }),
  sprite('scissors', 'scissors', { at: [110, -322] }),
);

export const texts: LevelTexts = {
  win: '先关开关，安全第一！',
  over: '咕嘟咕嘟，水壶快坐不住了',
  tips: ['剪刀可碰不得！水壶底下还有什么？', '水壶底座上有个开关，点一下'],
  share: '水壶快要“爆炸”了，你会怎么办？',
};
