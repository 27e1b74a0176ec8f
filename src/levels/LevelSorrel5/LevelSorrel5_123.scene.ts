import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '请点一下'), word('title2', '小星星')],
  sprite('theatre', 'theatre', { at: [0, -60] }),
  sprite('girl1', 'girl1', { at: [-182, -150] }),
  sprite('girl2', 'girl2', { at: [182, -150] }),
  sprite('girl3', 'girl3', { at: [0, -205] }),
);

export const texts: LevelTexts = {
  win: '一闪一闪，小星星就在题目里！',
  over: '看看胸牌，她不叫这个名字',
  tips: ['台上三位都不叫这个名字，那谁叫？', '点题目里的“小星星”三个字'],
  share: '台上有月亮、太阳和云朵，小星星去哪儿了？',
};
