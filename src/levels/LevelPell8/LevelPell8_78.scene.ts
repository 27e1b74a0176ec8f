import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '石头剪刀布，让剪刀当冠军！',
  sprite('', 'ring', { at: [0, -60] }),
  sprite('trophy', 'trophy', { at: [0, -289], scale: 0.85 }),
  sprite('scissors', 'scissors', { at: [0, 40], scale: 1.1 }, node('body', { at: [0, 10], size: [70, 170] })),
  sprite('stone', 'stone', { at: [-175, -235] }, node('body', { at: [0, -10], size: [130, 100] })),
  sprite('cloth', 'cloth', { at: [175, -230] }, node('body', { size: [110, 130] })),
);

export const texts: LevelTexts = {
  win: '笑到最后的，是剪刀！',
  over: '奖杯近在眼前，就是抱不走',
  tips: ['剪刀怕石头。那石头怕谁？', '先把布拖到石头上，再把剪刀拖到布上'],
  share: '石头、剪刀、布站上擂台，谁笑到最后？',
};
