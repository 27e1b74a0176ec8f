import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '圣诞老人送礼来了，快开门！',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('house', 'house1', { at: [100, 15] }),
  sprite('santa', 'santa', { at: [-175, -110] }),
  sprite('card', 'card', { at: [-20, -320] }),
  sprite('keyPath', 'key', { at: [-20, -325], active: false }),
);

export const texts: LevelTexts = {
  win: '原来提示里真有钥匙！',
  over: '屋里屋外，大眼瞪小眼',
  tips: ['钥匙就在提示里，可是在哪个提示里？', '点开雪地上的提示卡，把钥匙拖到门上'],
  share: '礼物都到门口了，钥匙在哪儿？',
};
