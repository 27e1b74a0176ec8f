import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '请点一下'), word('title2', '小星星')],
  sprite('theatre', 'theatre', { at: [0, -60] }),
  // The moon, the sun and the cloud that hang there.
  node('sky', { at: [5, 135], size: [430, 130] }),
  sprite('girl1', 'girl1', { at: [-182, -150] }),
  sprite('girl2', 'girl2', { at: [182, -150] }),
  sprite('girl3', 'girl3', { at: [0, -205] }),
);

export const texts: LevelTexts = {
  win: '一闪一闪，小星星就在题目里！',
  over: '三张小脸面面相觑，不知叫谁',
  tips: ['“小星星”这三个字，你在哪儿见过？', '点题目里的“小星星”三个字'],
  share: '台上有月亮、太阳和云朵，小星星去哪儿了？',
};
