import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这张照片是谁拍的？',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('photo', 'photo', { at: [0, 76], rotation: -2 }),
  sprite('man', 'man', { at: [-212, -290] }),
  sprite('bear', 'bear', { at: [-72, -300] }),
  sprite('rabbit', 'rabbit', { at: [74, -300] }),
  sprite('cat', 'cat', { at: [214, -300] }),
);

export const texts: LevelTexts = {
  win: '长耳朵的影子，早就入镜了！',
  over: '“一二三，茄子！”谁喊的？',
  tips: ['雪地上那个影子，长着什么样的耳朵？', '点长耳朵的兔子'],
  share: '谁都说不是自己拍的，照片却说了实话！',
};
