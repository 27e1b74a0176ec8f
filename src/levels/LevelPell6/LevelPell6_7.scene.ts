import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太亮啦，狗狗睡不着',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('window', 'window', { at: [-110, 150] }),
  sprite('moon', 'moon', { at: [-110, 165] }, node('', { size: [90, 90] })),
  sprite('chair', 'chair', { at: [190, -90] }),
  sprite('dog', 'dog', { at: [-70, -240] }),
  sprite('bone', 'bone', { at: [200, -325] }),
);

export const texts: LevelTexts = {
  win: '天狗吃月亮，关灯睡觉啦！',
  over: '狗狗瞪着眼，越躺越精神',
  tips: ['画里的狗狗没挪窝，怎么吃上了月亮？', '把月亮拖到狗狗的嘴边'],
  share: '狗狗睡不着，怎么把灯关掉？',
};
