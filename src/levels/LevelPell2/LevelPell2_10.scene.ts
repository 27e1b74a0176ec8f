import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蚯蚓好孤单，给它找个伴',
  sprite('', 'soil', { at: [0, -60] }),
  sprite('earthworm', 'earthworm_1', { at: [0, -130] }),
);

export const texts: LevelTexts = {
  win: '解开一看，原来是两条！',
  over: '它对着土块说悄悄话',
  tips: ['一条蚯蚓，怎么有两条尾巴？', '两根手指放在蚯蚓上，往左右拉开'],
  share: '地底下只有一条蚯蚓，它的伴在哪儿？',
};
