import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小狗落水了，先救哪一只？',
  sprite('', 'yard', { at: [0, -60] }),
  sprite('children', 'children', { at: [90, 143] }),
  sprite('pool', 'pool1', { at: [0, -150] }),
  sprite('cover', 'cover_close', { at: [0, -312] }),
);

export const texts: LevelTexts = {
  win: '水放光光，谁也不用等！',
  over: '那另外两只怎么办？',
  tips: ['一定要一只一只捞吗？池底有什么？', '点池底的塞子，把水放掉'],
  share: '三只小狗在水里扑腾，你只有一双手！',
};
