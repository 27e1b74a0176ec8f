import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '宝藏在右边，让指针指过去',
  sprite('', 'map', { at: [0, -60] }),
  sprite('direction', 'direction', { at: [-70, -60] }),
  sprite('treasure', 'treasure', { at: [202, -64], active: false }),
);

export const texts: LevelTexts = {
  win: '手机一转，正好指着宝藏！',
  over: '指针很有主见，就认上面',
  tips: ['指南针听谁的？手指，还是地球？', '把手机向右横过来，像转方向盘一样'],
  share: '藏宝图在手，指南针却不听话！',
};
