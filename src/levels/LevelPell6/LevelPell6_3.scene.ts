import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '请输入过关密码',
  sprite('', 'salon', { at: [0, -60] }),
  sprite('mirror', 'mirror', { at: [0, 10] }),
  sprite('', 'girl', { at: [-130, -186] }),
  typedAnswer('textNum', { at: [0, -354], maxLength: 8 }),
);

export const texts: LevelTexts = {
  win: '镜子里的字，要反过来看！',
  over: '她念了一遍，舌头打了结',
  tips: ['“过关密码”四个字，为什么左右颠倒？', '反过来读：输入80812，再点“确定”'],
  share: '密码就写在镜子里，你会读吗？',
};
