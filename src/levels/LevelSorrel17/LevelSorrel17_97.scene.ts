import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '早餐板着脸，让它笑一个',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('face', 'face', { at: [0, -40] }, node('checkNode', { at: [0, 118], size: [210, 90] })),
  sprite('smile', 'smile', { at: [0, -158] }),
);

export const texts: LevelTexts = {
  win: '转过来一看，笑得真香！',
  over: '这么大的起床气，谁惹它了？',
  tips: ['坐在对面的人，看到的是什么脸？', '把香肠嘴巴拖到眼睛的上面'],
  share: '你能让早餐笑起来吗？',
};
