import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他想一下子到北极，带他去！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('airplane', 'airplane', { at: [-190, 190] }),
  sprite('hotairballoon', 'hotairballoon', { at: [205, 195] }),
  sprite('wings', 'wings', { at: [-20, 8] }),
  sprite('rocket', 'rocket', { at: [-215, -225] }),
  sprite('globe', 'globe', { at: [172, -240] }),
  sprite('boy', 'boy', { at: [-50, -265] }),
);

export const texts: LevelTexts = {
  win: '站上去，脚下就是北极！',
  over: '北极熊等得围巾都织好了',
  tips: ['屋里哪样东西，顶上就是北极？', '把小男孩拖到地球仪上'],
  share: '不出家门，一秒钟到北极',
};
