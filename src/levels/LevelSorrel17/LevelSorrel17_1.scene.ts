import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '三、二、一，发射火箭！',
  sprite('pad', 'pad', { at: [0, -60] }),
  sprite('rocket', 'rocket', { at: [0, -22] }),
  sprite('candle', 'candle', { at: [-225, -285] }),
  sprite('match', 'match', { at: [204, -146] }),
  sprite('bomb', 'bomb', { at: [225, -310] }),
  sprite('fire', 'fire', { at: [-15, -243] }),
  sprite('bt', 'bt', { at: [-15, -300] }),
);

export const texts: LevelTexts = {
  win: '点火成功，飞向太空！',
  over: '都数到负三了，火箭还没动',
  tips: ['按钮后面怎么在冒烟？', '把按钮拖开，把后面的火拖到火箭上'],
  share: '发射按钮失灵了，火箭怎么上天？',
};
