import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她有个秘密，你能看破吗？',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('girl2', 'red', { at: [0, -80], active: false }),
  sprite('girl1', 'girl1', { at: [0, -80] }),
  node('girlCheckNode', { at: [0, -80], size: [230, 350] }),
  sprite('bag', 'bag', { at: [-190, -325] }),
  sprite('flower', 'flower', { at: [0, -325] }),
  sprite('lipstick', 'lipstick', { at: [190, -325] }),
);

export const texts: LevelTexts = {
  win: '原来一直是双胞胎在演！',
  over: '她嘘了一声，笑得更神秘了',
  tips: ['为什么她左边红、右边蓝？', '两根手指放在红蓝交界处，往左右分开'],
  share: '台上的她有点怪，你看出来了吗？',
};
