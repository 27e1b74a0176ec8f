import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '记住'), word('buttonLab', '这个按钮'), word('', '，再点“'), word('rightLab', '它'), word('', '”')],
  sprite('', 'fair', { at: [0, -60] }),
  sprite(
    'sign',
    'sign',
    { at: [-45, 157] },
    label('number', '668', { at: [0, -24], fontSize: 84, bold: true, color: '#d9463f' }),
  ),
  sprite('button', 'button', { at: [-45, -140] }),
  sprite('fox', 'fox', { at: [190, -270] }),
);

export const texts: LevelTexts = {
  win: '“它”就在题目里等着呢！',
  over: '没事，前面六百多位也一样',
  tips: ['点了大按钮，牌子上写着什么？', '点题目里的“它”字'],
  share: '一个大红按钮，六百多人点错了！',
};
