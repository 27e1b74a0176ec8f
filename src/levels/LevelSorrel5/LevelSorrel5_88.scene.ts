import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '别让电视掉下来！')],
  sprite('room', 'room', { at: [0, -60] }),
  sprite('wire', 'wire', { at: [0, 200] }),
  sprite('tv', 'tv', { at: [0, 50] }),
  node('below', { at: [0, -75], size: [290, 250] }),
  sprite('charge', 'charge', { at: [0, 50], active: false }),
  sprite('cat', 'cat', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '一句话，稳稳托住了电视！',
  over: '猫睡得真香，也不看看头顶',
  tips: ['画面外头，什么东西又长又平？', '把题目“别让电视掉下来！”拖到电视下面'],
  share: '电线快撑不住了，底下还睡着一只猫！',
};
