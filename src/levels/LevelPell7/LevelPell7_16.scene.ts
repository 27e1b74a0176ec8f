import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '给小动物拍张照，别拍糊了',
  sprite('hill', 'hill', { at: [0, -60] }),
  sprite('butterfly', 'butterfly', { at: [-150, -122] }),
  inFrame(
    node(
      'lively',
      { at: [-50, -20] },
      sprite('dog', 'dog', { at: [-140, 180], scale: [-1, 1] }),
      sprite('bee', 'bee', { at: [-40, 20], scale: [-1, 1] }),
    ),
  ),
  sprite('focus', 'focus', { at: [150, -150] }, node('', { size: [110, 90] })),
  sprite('btn', 'btn', { at: [0, -345] }),
);

export const texts: LevelTexts = {
  win: '蝴蝶最配合，真清楚！',
  over: '相册的第一页，还空着呢',
  tips: ['谁一直乖乖待着不动？', '把取景框拖到蝴蝶那里，再点“拍照”'],
  share: '小狗和蜜蜂一拍就糊，该拍谁呢？',
};
