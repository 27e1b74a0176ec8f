import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '牛饿了，让它吃上草吧',
  sprite('', 'mountain', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [180, 0] }),
  sprite('ox', 'ox1', { at: [75, -150] }),
  sprite('stone', 'stone', { at: [130, -345] }),
  sprite('grass', 'grass', { at: [-190, -325] }),
);

export const texts: LevelTexts = {
  win: '嚼嚼嚼，真香！',
  over: '望草止饿？牛说不管用',
  tips: ['牛过不去，草能不能过来？', '把那丛草拖到牛嘴边'],
  share: '被拴住的牛，怎么才能吃到草？',
};
