import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他太害羞了，快把他的脸遮住！',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('monster', 'monster', { at: [-30, 35] }),
  sprite('mouth', 'mouth', { at: [-27, 125], active: false }),
  node('monsterCheckNode', { at: [205, 95], size: [120, 160] }),
  sprite('mirror', 'mirror', { at: [-205, -299] }, sprite('fracture', 'fracture1', { at: [0, 20], active: false })),
  sprite('paper', 'paper', { at: [0, -312] }),
  sprite('tape', 'tape', { at: [205, -310] }),
);

export const texts: LevelTexts = {
  win: '贴上一张笑脸，他不害羞了！',
  over: '篱笆上的花，都没他的脸红',
  tips: ['画好的笑脸一松手就掉，还缺什么？', '先把胶带拖到画着笑脸的纸上，再把纸拖到大个子脸上'],
  share: '两米高的大个子，怎么比谁都害羞？',
};
