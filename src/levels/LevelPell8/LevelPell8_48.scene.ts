import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '沙拉酱倒不出来，怎么办？',
  sprite('', 'diner', { at: [0, -60] }),
  sprite('role', 'hungry', { at: [-130, -95] }),
  sprite('', 'table', { at: [0, -60] }),
  sprite('noodles', 'noodles', { at: [40, -252] }),
  sprite('salad', 'salad_1', { at: [110, 20] }),
);

export const texts: LevelTexts = {
  win: '使劲一晃，全都出来了！',
  over: '沙拉酱扒着瓶口，不敢往下跳',
  tips: ['在家里碰上这种瓶子，你会怎么做？', '使劲摇几下手机'],
  share: '拍也拍了，挤也挤了，就差这口酱！',
};
