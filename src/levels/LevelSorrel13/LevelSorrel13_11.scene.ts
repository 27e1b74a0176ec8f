import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '两人掉进坑，睡着的叫小明，\n醒着的叫啥？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('rescue', 'rescue', { at: [190, 15], active: false }),
  sprite('role1', 'role1', { at: [-104, -166] }),
  sprite('boy', 'boy', { at: [84, -68] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 2 }),
);

export const texts: LevelTexts = {
  win: '一声“救命”，梯子就来了！',
  over: '小明打着呼噜，啥忙也不帮',
  tips: ['他张着大嘴，是在叫自己的名字吗？', '掉进坑里的人会大叫“救命”，输入这两个字'],
  share: '掉进坑里，醒着的那位叫什么？',
};
