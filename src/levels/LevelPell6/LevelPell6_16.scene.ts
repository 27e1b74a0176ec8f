import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '钓了一上午，鱼都去哪儿了？',
  sprite('', 'ice', { at: [0, -60] }),
  sprite('river', 'river', { at: [-95, -315] }),
  sprite('angler', 'angler', { at: [-130, -90] }),
  sprite('bucket', 'bucket1', { at: [165, -215] }),
);

export const texts: LevelTexts = {
  win: '咔嚓！原来鱼全在桶里',
  over: '蚯蚓逃过一劫，偷偷乐',
  tips: ['钓上来的鱼，一般放在哪儿？', '快速连点三下木桶'],
  share: '鱼明明钓上来了，怎么不见了？',
};
