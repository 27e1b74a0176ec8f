import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '胆小的狼想变成威风的狼人',
  sprite('night', 'night', { at: [0, -60] }),
  sprite('layer', 'layer', { at: [0, -60] }),
  node('checkNode', { at: [0, 175], size: [560, 210] }),
  sprite('wolf', 'wolf1', { at: [-160, -75] }),
  sprite('fire', 'fire', { at: [75, -235] }),
  sprite('pan', 'pan', { at: [95, -165] }),
  sprite('protein', 'protein', { at: [75, -155], active: false }),
  sprite('needle', 'needle', { at: [-185, -345] }),
  sprite('hen', 'hen', { at: [195, -318] }),
  sprite('egg', 'egg', { at: [75, -354] }),
  sprite('yolk', 'yolk', { at: [75, -145], active: false }),
);

export const texts: LevelTexts = {
  win: '月亮出来啦，嗷呜——！',
  over: '它嗷了一声，像只小奶狗',
  tips: ['狼人要看见什么才会变身？', '把蛋拖进锅里煎，再把蛋黄拖上天'],
  share: '今晚没有月亮，狼人怎么变身？',
};
