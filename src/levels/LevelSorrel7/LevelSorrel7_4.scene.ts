import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '厨师服锁在柜里，密码是多少？',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('cook', 'cook', { at: [-165, -193] }),
  sprite('door1', 'door1', { at: [140, -145] }),
  sprite('clothe', 'clothe', { at: [140, -145], active: false }),
  sprite('box', 'box', { at: [140, -145], active: false }),
  sprite('door2', 'door2', { at: [140, -145] }, sprite('icon', 'icon', { at: [0, -10] })),
  node(
    'mainLayer',
    { size: [AREA.width, AREA.height], active: false },
    sprite('phone', 'phone', { at: [95, -148] }, keypad('keypad', { scale: 0.85, empty: '', longest: 4 })),
  ),
);

export const texts: LevelTexts = {
  win: '今天的日期，就是今天的密码！',
  over: '汤都滚了，厨师还少身衣服',
  tips: ['今天是几月几号？', '点柜门上的锁，输入今天的日期，3月5日就是0305，再点“确定”'],
  share: '密码天天换，今天是多少？',
};
