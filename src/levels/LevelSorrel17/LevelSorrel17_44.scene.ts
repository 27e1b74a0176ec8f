import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '苍蝇嗡嗡嗡！让它消失',
  sprite('bed', 'bed', { at: [0, -60] }),
  sprite('face', 'face1', { at: [-30, -110] }, node('mouseNode', { at: [0, -129], size: [110, 80] })),
  sprite('quilt', 'quilt', { at: [0, -365] }),
  sprite('fly', 'fly', { at: [206, 216] }),
);

export const texts: LevelTexts = {
  win: '咕咚！加了个夜宵',
  over: '苍蝇唱着歌，大叔打呼噜伴奏',
  tips: ['大叔张着大嘴，苍蝇会不会飞进去？', '把苍蝇拖进他张开的嘴里'],
  share: '半夜有苍蝇，怎么办？',
};
