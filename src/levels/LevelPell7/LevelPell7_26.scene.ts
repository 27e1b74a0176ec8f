import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '楼上太吵了，怎么才能安静？',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('neighbour', 'neighbour', { at: [0, 186] }),
  sprite('text1', 'thud', { at: [-196, 190] }),
  sprite('text2', 'thud', { at: [200, 150] }),
  sprite('text3', 'hush', { at: [-196, 190], active: false }),
  sprite('text4', 'hush', { at: [200, 150], active: false }),
  sprite('sleeper', 'sleeper', { at: [-96, -290] }),
  sprite('phone', 'phone', { at: [184, -190] }),
  sprite('bubble', 'bubble', { at: [-94, -60], active: false }, sprite('close', 'close', { at: [0, -62] })),
  sprite(
    'frame',
    'frame',
    { at: [-96, -176], active: false },
    keypad('resultLab', {
      at: [0, -22],
      scale: 0.68,
      keys: '123456789*0#',
      last: '',
      columns: 3,
      longest: 10,
      empty: '请输入号码',
      forgets: 0,
      marksLine: true,
    }),
    sprite('frameClose', 'cross', { at: [140, 212], leastGrip: 90 }),
  ),
);

export const texts: LevelTexts = {
  win: '“对不起！”楼上换成了拖鞋',
  over: '楼上还在咚咚咚地跳',
  tips: ['你家是606，楼上该是几号？', '楼上是706：点电话，点“拨号”，输入666#706'],
  share: '楼上咚咚响，电话该打给谁？',
};
