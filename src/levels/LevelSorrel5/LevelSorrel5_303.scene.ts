import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他急着上厕所，门却不让进',
  sprite('corridor', 'corridor', { at: [0, -60] }),
  sprite('bg', 'bg', { at: [-160, -65] }),
  sprite('girl', 'girl', { at: [-215, 190], opacity: 0 }),
  sprite('door', 'door', { at: [140, -65] }),
  sprite('sign', 'sign', { at: [140, 85], anchor: [0.5, 1] }),
  sprite('man', 'man', { at: [-140, -255] }),
);

export const texts: LevelTexts = {
  win: '早就修好啦，牌子忘了摘！',
  over: '他原地踏步，踏出了鼓点',
  tips: ['维修的牌子挂了多久了？', '快速连点五下“维修中”的牌子，把它敲下来'],
  share: '厕所到底修好了没有？',
};
