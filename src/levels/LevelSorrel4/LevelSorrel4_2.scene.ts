import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小猫洗澡害羞，别让人看见',
  sprite('bathroom', 'bathroom', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, -100] }),
  sprite('bathtub', 'bathtub', { at: [0, -260] }),
  sprite('bikini', 'bikini', { at: [-200, 195] }),
  sprite('shampoo', 'shampoo', { at: [205, 175] }),
);

export const texts: LevelTexts = {
  win: '挡住啦，小猫安心洗澡！',
  over: '小猫羞红了脸，泡泡都热了',
  tips: ['屋里没有别人，是谁在看它？', '用手指盖住小猫别松手，谁也看不见它'],
  share: '小猫洗澡怕人看，你会帮它吗？',
};
