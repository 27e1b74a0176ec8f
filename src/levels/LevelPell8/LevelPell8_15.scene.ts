import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const places = [-1, 0, 1].flatMap(row => [-1, 0, 1].map((column): [number, number] => [column * 116, -row * 122]));
const apps = ['camera', 'music', 'weather', 'game', 'mail', 'map', 'calls', 'clock'];

export default levelScene(
  '队伍太长了，怎么买到票？',
  sprite('station', 'station', { at: [0, -60] }),
  sprite('tickets', 'tickets', { at: [-140, 18] }),
  sprite('person', 'person', { at: [-101, -220] }),
  sprite('role', 'role', { at: [165, -235] }, node('collider', { at: [62, 25], size: [100, 160] })),
  sprite(
    'mobile',
    'mobile',
    { at: [0, -60], active: false },
    sprite('software', 'software', { at: places[4] }),
    node(
      'colliders',
      {},
      ...places.filter((_, place) => place !== 4).map((at, index) => sprite('', `app.${apps[index]}`, { at })),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '动动手指，车票到手！',
  over: '队伍没动，火车倒要动了',
  tips: ['他的背包里露出了什么？', '点背包里的手机，再点印着火车的图标'],
  share: '前面排了这么多人，你能马上买到票吗？',
};
