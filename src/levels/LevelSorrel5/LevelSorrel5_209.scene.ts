import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '生日蛋糕被偷了！怎么办？',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('ground', 'ground', { at: [0, -338] }),
  sprite('ktv', 'ktv', { at: [0, 8] }),
  sprite('police', 'police', { at: [-25, -165], active: false }),
  sprite('theif', 'theif', { at: [-165, -190] }),
  sprite(
    'girl',
    'girl',
    { at: [120, -170] },
    sprite('mobile', 'mobile', { at: [82, -40] }),
    sprite('bag', 'bag', { at: [82, -92] }),
    node('phoneCheckNode', { at: [82, -58], size: [120, 150] }),
  ),
  node(
    'mainLayer',
    { size: [AREA.width, AREA.height], active: false },
    sprite(
      'phone',
      'phone',
      { at: [0, -60] },
      keypad('keypad', {
        at: [0, -4],
        scale: 0.92,
        keys: '123456789*0#',
        last: '',
        columns: 3,
        empty: '',
        longest: 11,
      }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '警察一到，蛋糕回来了！',
  over: '小偷舔了口奶油，眯起了眼',
  tips: ['她的包里露出了什么？', '把包里的手机往上一划，输入110，点“确定”'],
  share: '过生日遇上了小偷，你有什么办法？',
};
