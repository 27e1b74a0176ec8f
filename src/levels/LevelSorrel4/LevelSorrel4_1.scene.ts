import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '魔术还没练好，别让人偷看！',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('monkey', 'monkey', { at: [-190, 165], active: false }),
  sprite('towel', 'towel', { at: [-190, 148] }),
  sprite('socks', 'socks', { at: [225, 180] }),
  sprite('bikini', 'bikini', { at: [105, 150] }),
  sprite('girl', 'girl', { at: [-150, -200] }),
  sprite('curtain', 'curtain', { at: [140, -165] }),
);

export const texts: LevelTexts = {
  win: '遮得严严实实，谁也偷看不到！',
  over: '她捂紧袖子：谁也不许看！',
  tips: ['哪样东西大得能把她整个人挡住？', '把帘子拖到魔术师前面，把她整个挡住'],
  share: '她的魔术还没练好，快帮她挡一挡！',
};
