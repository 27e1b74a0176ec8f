import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '上课了，小狗怎么还在睡？',
  sprite('', 'school', { at: [0, -60] }),
  sprite('dog', 'dog1', { at: [0, -112] }),
  sprite('sleep', 'sleep', { at: [40, 44] }),
);

export const texts: LevelTexts = {
  win: '汪！我没睡，我在思考！',
  over: '它在梦里举爪：老师，我会！',
  tips: ['轻轻拍一下，它醒得过来吗？', '快速连点七下小狗，中间别停'],
  share: '同桌上课睡着了，老师要来了！',
};
