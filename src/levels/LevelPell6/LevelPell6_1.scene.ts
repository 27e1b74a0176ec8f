import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这道题他怎么也做不出来',
  sprite('', 'room', { at: [0, -60] }),
  sprite('study', 'study', { at: [0, -72] }),
  inFrame(sprite('glasses', 'glasses', { at: [0, 61] })),
);

export const texts: LevelTexts = {
  win: '新眼镜的保护膜忘撕啦！',
  over: '卷子急得想自己写答案',
  tips: ['是题目太难，还是他看不清？', '把镜片上的白膜拖开'],
  share: '这么简单的题，他怎么就不会呢？',
};
