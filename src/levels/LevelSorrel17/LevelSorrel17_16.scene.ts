import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('targetTitle', '你'), word('', '说，台上'), word('audience', '台下'), word('', '谁最好看？')],
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('board', 'question', { at: [0, 205] }),
  sprite('role1', 'role1', { at: [-132, -130] }),
  sprite('role2', 'role2', { at: [132, -130] }),
);

export const texts: LevelTexts = {
  win: '当然是你最好看啦！',
  over: '他俩互相谦让：您请，您请',
  tips: ['坐在台下看着他俩的，是谁呀？', '点题目里的“你”字'],
  share: '他俩谁更好看？你来说句公道话',
};
