import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '公主想让王子快点来，帮帮她',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('prince', 'prince_1', { at: [22, -144], scale: 0.34 }),
  sprite('role', 'role_1', { at: [-118, -90] }),
  sprite('duck', 'duck', { at: [-215, -345] }),
  sprite('apple', 'apple_1', { at: [-70, -345] }),
  sprite('ring', 'ring', { at: [75, -345] }),
  sprite('poisonous', 'poisonous', { at: [215, -325] }),
);

export const texts: LevelTexts = {
  win: '装睡演得真像，王子跑来啦！',
  over: '王子停下来，又闻了闻路边的花',
  tips: ['童话里的公主吃了什么，王子才赶来？', '先把苹果拖到紫色瓶子上，变成童话里的苹果，再拖给公主'],
  share: '公主等了半天，王子还在慢慢散步！',
};
