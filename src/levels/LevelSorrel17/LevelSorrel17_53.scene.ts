import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '他忘了密码，快帮他打开箱子',
  sprite('airport', 'airport', { at: [0, -60] }),
  sprite('box', 'close', { at: [122, -112] }),
  sprite('boy', 'boy', { at: [-170, -112] }),
  keypad('mainLayer', { at: [122, -142], scale: 0.76 }),
);

export const texts: LevelTexts = {
  win: '颜色就是密码，箱子开了！',
  over: '他一拍脑门：昨天还记得的',
  tips: ['按键的颜色，他身上哪儿也有？', '从帽子看到鞋子：红黄蓝蓝绿，输入37009'],
  share: '忘了密码的人，其实天天带着它！',
};
