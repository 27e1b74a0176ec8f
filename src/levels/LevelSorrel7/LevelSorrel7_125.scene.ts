import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const booth = (number: number, x: number) => [
  sprite(`doorBG${number}`, 'doorBG', { at: [x, 10], in: 'doorBGs' }),
  sprite(`girl${number}`, `girl${number}`, { at: [x, -65], in: 'girls' }),
];
const door = (number: number, x: number) => sprite(`door${number}`, 'door', { at: [x, -33], in: 'doors' });

export default levelScene(
  '小毛怪想拍照，可是都满了！',
  sprite('hall', 'hall', { at: [0, -60] }),
  ...booth(1, -142),
  ...booth(2, 142),
  door(1, -142),
  door(2, 142),
  // Large enough to hide the door's knob.
  sprite('love', 'love1', { scale: 1.08, active: false }),
  sprite(
    'tray',
    'tray',
    { at: [-195, -290] },
    sprite('shit', 'photo', { at: [0, 60] }),
    sprite('', 'slot', { at: [0, 62] }),
  ),
  sprite('boy', 'boy', { at: [65, -288], depth: 1 }),
  sprite('mask', 'complaint', { at: [0, 152], active: false }),
);

export const texts: LevelTexts = {
  win: '双人大头贴，刚好缺他一个！',
  over: '小毛怪对着空气比了个耶',
  tips: ['照相亭上写着几个人拍？', '点一下照相亭的门把它打开，再把小毛怪拖进去一起拍'],
  share: '两个照相亭都有人，小毛怪怎么办？',
};
