import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

const freeSeat = (picture: string, x: number) =>
  sprite('seat', picture, { at: [x, -18], active: false, in: 'freeSeats' });

export default levelScene(
  '车上有5位乘客，\n开走时车里一共几个人？',
  sprite('', 'street', { at: [0, -60] }),
  node(
    'peopleLayer',
    { at: [-640, 78] },
    sprite('smoke', 'smoke', { at: [-300, -170] }),
    sprite('car1', 'car1'),
    sprite('seat3', 'girl3Seat', { at: [100, 122] }),
    freeSeat('girl2Seat', -200),
    freeSeat('girl1Seat', -100),
    freeSeat('boySeat', 0),
    sprite('door', 'door', { at: [95, -66] }),
    sprite('wheel1', 'wheel', { at: [-170, -176] }),
    sprite('wheel2', 'wheel', { at: [196, -176] }),
  ),
  sprite('girl3', 'girl3', { active: false }),
  sprite('girl2', 'girl2', { at: [-168, -276] }),
  sprite('girl1', 'girl1', { at: [-4, -276] }),
  sprite('boy', 'boy', { at: [88, -276] }),
  sprite('light', 'light', { at: [0, -66], active: false }),
  sprite('twins', 'twins', { at: [0, -76], active: false }),
  sprite('numLayer', 'numLayer', { at: [0, 174], active: false }),
  numberPad('btLayer', { at: [0, -308], active: false }),
);

export const texts: LevelTexts = {
  win: '婴儿车里，还有一对双胞胎！',
  over: '车都开出两站地了，再想想',
  tips: ['谁在开车？婴儿车里露出几撮小卷毛？', '5-1+3=7，加上司机和一对双胞胎，输入10'],
  share: '车上到底有几个人？看仔细啦！',
};
