import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '滑梯只让小朋友玩，帮帮她！',
  sprite('', 'playground', { at: [0, -60] }),
  node('collider', { at: [0, -60], size: [580, 700] }),
  // As large as it is drawn when the scale below begins.
  node('', { at: [40, -385], scale: 1 / 0.3 }, sprite('gf', 'gf', { scale: 0.3, anchor: [0.5, 0] })),
);

export const texts: LevelTexts = {
  win: '大朋友一缩，就是小朋友！',
  over: '滑梯拍拍肚皮，还没开张呢',
  tips: ['她比滑梯还高，哪儿像小朋友？', '两根手指把她缩小'],
  share: '游乐场里，怎么只来了一位大朋友？',
};
