import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '他不肯吃'), word('title2', '，'), word('', '怎么哄他开心？')],
  sprite('farm', 'farm', { at: [0, -60] }),
  label('text', '给　狗做的，爱吃不吃', { at: [0, 208], size: [460, 64], fontSize: 44, bold: true, color: '#fff9ec' }),
  inFrame(
    sprite('girl', 'girl', { at: [-86, -126] }),
    sprite('boy', 'boy', { at: [-176, -277] }, sprite('face', 'face1', { active: false })),
    sprite('desk', 'desk', { at: [110, -125] }),
  ),
);

export const texts: LevelTexts = {
  win: '原来是小狗大厨亲手做的！',
  over: '他闭紧嘴，连香味都不让进',
  tips: ['牌子上的“给”字后面，空着的地方少了什么？', '把题目里的逗号拖到牌子上'],
  share: '加上一笔，他就肯吃饭了？',
};
