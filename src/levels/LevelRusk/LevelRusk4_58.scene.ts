import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '让等式成立',
  sprite('bakery', 'bakery', { at: [0, -60] }),
  sprite('one', 'digital1', { at: [-86, 120] }),
  sprite('formula', 'formula', { at: [-62, 120] }),
  typedAnswer('answer', { at: [166, 120], maxLength: 1, wide: 80, deaf: true }),
  node('correctRect', { at: [90, 120], size: [100, 110] }),
  sprite('zerodown', 'digital0', { at: [-222, 68], in: 'zeros' }),
  sprite('zeroup', 'digital0', { at: [-222, 168], in: 'zeros' }),
  sprite('baker', 'baker', { at: [0, -218] }),
);

export const texts: LevelTexts = {
  win: '挪一个0过去，0×12=0！',
  over: '师傅光顾着算，面包都快糊了',
  tips: ['仔细看看，这个“8”是什么做的？', '把“8”上面的甜甜圈拖到等号后面的格子里'],
  share: '甜甜圈店的算术题，8乘12居然只有一位数？',
};
