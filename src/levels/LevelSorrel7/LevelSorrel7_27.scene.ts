import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** So far from the middle of the wheel, and so many degrees counter-clockwise from its top. */
const onWheel = (angle: number, far = 142): [x: number, y: number] => [
  -far * Math.sin((angle * Math.PI) / 180),
  far * Math.cos((angle * Math.PI) / 180),
];

const worn = (name: string) => sprite(name, name, { active: false });
const present = (name: string, angle: number) => sprite(name, name, { at: onWheel(angle) });

export default levelScene(
  '面来了！给她转出一双筷子',
  sprite('hall', 'hall', { at: [0, -60] }),
  sprite(
    'girl',
    'girl',
    { at: [-180, 124] },
    worn('girlTransparent'),
    worn('girlSocks'),
    worn('girlClothes'),
    worn('girlEars'),
  ),
  sprite('noodles', 'noodles', { at: [-15, 95] }),
  sprite('bt', 'bt', { at: [180, 85] }, caption('转一转', { color: '#fff', at: [0, 8] })),
  node(
    'layer',
    { at: [0, -198], size: [420, 420] },
    sprite('wheel', 'wheel'),
    present('ears', 45),
    present('clothes', 135),
    present('socks', 225),
    present('transparent', 315),
    ...[0, 90, 180, 270].map(angle =>
      sprite(`chopsticks${angle}`, 'chopsticks', { at: onWheel(angle, 136), rotation: -angle, in: 'chopsticksArr' }),
    ),
    sprite('pionter', 'pionter', { anchor: [0.5, 0.24], rotation: -45 }),
  ),
);

export const texts: LevelTexts = {
  win: '指针听手指的，筷子到手！',
  over: '没有筷子，她的面都要坨了',
  tips: ['按钮转来转去，停在过筷子上吗？', '用手指转动指针，停在细细的筷子格里'],
  share: '转盘怎么也转不到筷子，你有办法吗？',
};
