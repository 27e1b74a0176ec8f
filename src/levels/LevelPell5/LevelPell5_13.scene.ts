import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '再投五枚，小猪肚里共有几枚？',
  sprite('', 'nursery', { at: [0, -60] }),
  sprite('pig', 'pig1', { at: [0, 50] }, node('pigChild', { at: [0, 60], size: [260, 220] })),
  // Whatever is put down on it stays in sight.
  typedAnswer('editBox', { at: [0, -354], maxLength: 6 }),
  ...row(5, 108, (x, index) => sprite(`gold${index}`, 'gold', { at: [x, -225], in: 'goldArr' })),
);

export const texts: LevelTexts = {
  win: '十一枚！能买好多贴纸了',
  over: '小猪哼哼：我肚里有数，你呢？',
  tips: ['五枚都投进去，小猪会怎么样？', '把五枚硬币拖进投币口，点一下小猪，数出11枚，输入11'],
  share: '存钱罐里的硬币看不见，怎么数？',
};
