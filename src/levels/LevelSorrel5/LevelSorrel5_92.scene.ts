import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他想家了，给他指条路！',
  sprite('village', 'village', { at: [0, -60] }),
  node(
    'street',
    { at: [0, -160] },
    sprite('house1', 'house1', { at: [-155, 130] }),
    sprite('house2', 'house2', { at: [160, 130] }),
    sprite('call', 'call', { at: [-218, 205] }),
    sprite('sign', 'sign', { at: [63, 60] }),
    sprite('girl', 'girl', { at: [-196, 0] }),
    sprite('man', 'man1', { at: [200, 0] }),
  ),
);

export const texts: LevelTexts = {
  win: '妈妈在哪儿，家就在哪儿！',
  over: '他走了半天，又绕回了原地',
  tips: ['路牌指的那间破屋，真是他的家吗？', '把路牌拖给妈妈'],
  share: '跟着路牌走，怎么走到了一间破屋？',
};
