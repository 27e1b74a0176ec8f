import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '牌子后面是数字几？',
  sprite('hall', 'hall', { at: [0, -60] }),
  sprite('mirror', 'mirror', { at: [170, 8] }),
  sprite('sign', 'sign', { at: [-112, 60] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 4 }),
);

export const texts: LevelTexts = {
  win: '镜子全看见了，就是6！',
  over: '小猫歪着脑袋：再瞧瞧？',
  tips: ['牌子挪不开，谁看得见它后面？', '镜子里是反着的6，输入6'],
  share: '牌子挡住的数字，你看得见吗？',
};
