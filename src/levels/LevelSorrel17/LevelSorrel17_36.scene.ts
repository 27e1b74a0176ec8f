import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '胡萝卜比苹果便宜20元，\n胡萝卜多少钱？',
  sprite('market', 'market', { at: [0, -60] }),
  sprite('icon', 'icon', { at: [0, 35] }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '胡萝卜1元，苹果21元！',
  over: '小兔掰完爪子，又去掰耳朵',
  tips: ['要是胡萝卜2元，苹果就得22元，加起来是多少？', '苹果21元，胡萝卜1元，输入1'],
  share: '这道胡萝卜题，难倒多少大人',
};
