import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没钱买新的，怎么换轮胎？',
  sprite('', 'workshop', { at: [0, -60] }),
  sprite('wheel3', 'wheel3', { at: [-196, 180] }),
  sprite('wheel4', 'wheel4', { at: [-10, 180] }),
  sprite('wrench', 'wrench', { at: [206, 190] }),
  sprite('car', 'car', { at: [0, -110] }),
  sprite('wheel1', 'wheel1', { at: [-152, -200] }),
  sprite('wheel2', 'wheel2', { at: [152, -200] }),
  sprite('basketball', 'basketball', { at: [0, -345] }),
);

export const texts: LevelTexts = {
  win: '前后一换，一分钱没花！',
  over: '轮胎瘪着嘴，车子不想走',
  tips: ['“换”，就一定得买新的吗？', '把前轮拖到后轮上，让它俩换位置'],
  share: '轮胎瘪了，口袋也瘪了，怎么办？',
};
