import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帽子在对岸，帮圣诞老人拿回来',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [160, 205], scale: 0.9 }),
  sprite('peak', 'peak', { at: [19, -60], anchor: [0.43, 0.37] }),
  sprite('river1', 'river1', { at: [0, -408], anchor: [0.5, 0], scale: [1, 0.7] }),
  sprite('river2', 'river2', { at: [0, -408], anchor: [0.5, 0], scale: [1, 0.7], active: false }),
  sprite('stone1', 'stone', { at: [-14, -215], scale: 0.7 }),
  sprite('stone2', 'stone', { at: [40, -300] }),
  sprite('cloud', 'cloud', { at: [-140, 205] }),
  sprite('hat', 'hat', { at: [188, -166] }),
  sprite('santa', 'santa', { at: [-200, -330], anchor: [100 / 260, 0] }),
);

export const texts: LevelTexts = {
  win: '太阳一躲，河就结冰了！',
  over: '河水哗哗流：谁也别想过去',
  tips: ['河水要是结冰就好了，是谁晒着它？', '把云拖过去，把太阳整个挡住'],
  share: '圣诞老人的帽子漂到对岸去啦',
};
