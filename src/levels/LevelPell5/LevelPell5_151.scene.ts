import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  [word('', '这关你错了几次？请填'), word('rightLab', '空')],
  sprite('', 'desk', { at: [0, -60] }),
  sprite('eyes', 'eyes', { at: [0, 222] }),
  keypad('calculator', { at: [0, -110], empty: '', longest: 9, takesBack: true, forgets: 0 }),
  sprite('', 'blank', { at: [0, 110] }),
  node('rightPos', { at: [0, 110], size: [380, 90] }),
);

export const texts: LevelTexts = {
  win: '请填“空”，填进去就对啦！',
  over: '计算器眨眨眼：次数又变了',
  tips: ['题目请你填的，到底是哪个字？', '把题目里的“空”字拖到计算器的屏幕上'],
  share: '错了几次？越填错得越多！',
};
