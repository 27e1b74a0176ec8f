import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '狐狸混进了戏班，让它现原形',
  sprite('theatre', 'theatre', { at: [0, -60] }),
  sprite('figureName', 'name1', { at: [0, 228] }),
  sprite('figure1', 'figure1', { at: [-205, 20] }),
  sprite('figure5_2', 'figure5_2', { at: [205, 13], opacity: 0 }),
  sprite('figure5_1', 'figure5_1', { at: [205, 13] }),
  sprite('figure2', 'figure2', { at: [0, 15] }),
  sprite('figure3', 'figure3', { at: [-125, -235] }),
  sprite('figure4_1', 'figure4_1', { at: [125, -250] }, node('tail', { at: [75, -70], size: [80, 130] })),
  sprite('figure4_2', 'figure4_2', { at: [125, -160] }),
);

export const texts: LevelTexts = {
  win: '假发底下，藏着狐狸耳朵！',
  over: '台上台下，个个演技一流',
  tips: ['谁的裙子后面有条尾巴？', '把右下角那位的黄头发拖走'],
  share: '戏班里混进一只狐狸，你认得出来吗？',
};
