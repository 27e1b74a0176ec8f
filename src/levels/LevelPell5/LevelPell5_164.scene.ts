import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const FIRE = 150;

export default levelScene(
  '面还是生的，怎么煮熟？',
  node(
    'fireParent',
    {},
    sprite('', 'camp', { at: [0, -60] }),
    sprite('glow', 'glow', { at: [0, -60] }),
    sprite('role', 'role', { at: [-185, -180] }),
    sprite('noodles', 'noodles', { at: [50, -160] }),
    // Just beyond the right edge of the screen.
    sprite('Fire', 'Fire', { at: [(AREA.width + FIRE) / 2, -270], size: [FIRE, FIRE] }),
  ),
);

export const texts: LevelTexts = {
  win: '咕嘟咕嘟，面熟啦！',
  over: '面条直挺挺的，像一把筷子',
  tips: ['右边那片暖暖的光，是哪儿来的？', '把画面往左拖，再把火拖到锅底下'],
  share: '锅有了，面有了，就是吃不上……',
};
