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
  over: '水壶烫得碰不得，还在咕嘟咕嘟',
  tips: ['剪电线？那可更危险！', '水壶底座上有个开关，点一下'],
  share: '水壶快要“爆炸”了，你会怎么办？',
};
