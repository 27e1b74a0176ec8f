import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她头晕眼花，写不了作业',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-208, -60] }),
  sprite('girl2', 'girl2', { at: [208, -60] }),
  sprite('girl1', 'girl1', { at: [0, 0] }),
  sprite('face', 'face', { at: [0, 5] }),
  node('faceCheckNode', { at: [0, 5], size: [220, 130] }),
  sprite('desk', 'desk', { at: [0, -271] }),
  node('bookcheckNode', { at: [0, -165], size: [230, 90] }),
  sprite('pic', 'pic', { at: [0, -130], scale: 0 }),
);

export const texts: LevelTexts = {
  win: '镜片擦干净，一点也不晕啦！',
  over: '作业本正围着她转圈圈',
  tips: ['她的圈圈是长在眼睛里，还是画在镜片上？', '在她的眼镜上来回擦，把圈圈擦掉'],
  share: '一写作业就头晕，是装的吗？',
};
