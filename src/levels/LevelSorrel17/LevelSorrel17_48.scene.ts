import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '猜猜看，硬币在哪只手里？',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('uncle', 'sly', { at: [0, -20] }),
  sprite('handLeft', 'hand1', { at: [-145, -240] }),
  sprite('handRight', 'hand1', { at: [145, -240], scale: [-1, 1] }),
  sprite('coinLeft', 'coin', { at: [-152, -222], active: false }),
);

export const texts: LevelTexts = {
  win: '一起打开，看你怎么换手！',
  over: '两只手互相问：硬币呢？',
  tips: ['你一点他就换手，怎样才让他来不及？', '两根手指同时点他的两只手'],
  share: '猜硬币，我一次都没赢过！',
};
