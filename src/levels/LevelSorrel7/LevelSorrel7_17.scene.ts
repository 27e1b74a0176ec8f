import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '他偷看礼物，送他哪四个字？',
  sprite('roof', 'roof', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [165, 125] }),
  sprite('curtain', 'curtain', { at: [165, 62] }),
  sprite('man', 'man', { at: [-170, -290], anchor: [0.35, 0], scale: 0.6 }),
  node('manCheckNode', { at: [-130, -155], size: [330, 310] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '非礼勿视，礼物也不能偷看！',
  over: '他脸一红：我在看星星',
  tips: ['望远镜上的小字，你看得清吗？', '两根手指把望远镜放大，看清小字，输入“非礼勿视”，再点“确定”'],
  share: '有人偷看礼物，你会说什么？',
};
