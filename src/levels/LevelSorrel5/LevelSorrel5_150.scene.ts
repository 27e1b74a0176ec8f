import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '敲敲看，哪扇门不结实？',
  sprite('hall', 'hall', { at: [0, -60] }),
  sprite('door1', 'door', { at: [-142, -20] }),
  sprite('door2', 'door', { at: [142, -20] }),
);

export const texts: LevelTexts = {
  win: '咚咚咚！原来是这一扇',
  over: '小猫看看这扇，又看看那扇',
  tips: ['门上的牌子写着要敲几下？', '先快速连点三下一扇门，再连点三下另一扇'],
  share: '两扇门一模一样，有一扇可经不起敲！',
};
