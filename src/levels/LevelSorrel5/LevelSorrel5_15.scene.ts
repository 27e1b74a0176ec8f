import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帽子才织一半，毛线没了',
  sprite('parlour', 'parlour', { at: [0, -60] }),
  // Whoever lays the wool down beside her armchair has brought it.
  node('hers', { at: [-165, -185], size: [230, 470] }),
  sprite('grandma', 'grandma', { at: [-140, -130] }),
  sprite('hat', 'hat1', { at: [-137, -172] }),
  sprite('boy', 'boy', { at: [165, -170] }),
  sprite('strand', 'strand', { at: [105, -312], anchor: [0, 0.5] }),
  sprite('thread', 'thread', { at: [20, -350] }),
  // One can pull at the strand as well as at its end.
  node('pulled', { at: [65, -335], size: [190, 100] }),
);

export const texts: LevelTexts = {
  win: '毛衣合身了，帽子也织好啦！',
  over: '半顶帽子，只暖半个脑袋',
  tips: ['谁身上的毛线多得拖到了地上？', '把男孩毛衣上的线头拖到奶奶那里'],
  share: '毛线用完了，上哪儿再找一点？',
};
