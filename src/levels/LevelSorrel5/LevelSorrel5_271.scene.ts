import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '球衣滴着水，马上要上场了！',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  sprite('man', 'man1', { at: [-70, -240] }),
  sprite('girl2', 'girl2', { at: [-215, -270] }),
  sprite('girl1', 'girl1', { at: [190, -260] }),
  sprite('tshirt', 'tshirt', { at: [0, 105] }, sprite('wet', 'wet')),
);

export const texts: LevelTexts = {
  win: '甩一甩就干，上场！',
  over: '穿这件上场，得配一副泳镜',
  tips: ['小狗洗完澡，是怎么弄干自己的？', '按住球衣，左右来回快快地甩，一直甩到不滴水'],
  share: '哨声要响了，球衣还没干，怎么办？',
};
