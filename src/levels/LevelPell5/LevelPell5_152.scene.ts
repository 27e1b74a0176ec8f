import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** One behind the other, as far as the lane reaches. */
const queue = (name: string, y: number, ...places: number[]) =>
  node(name, {}, ...places.map(x => sprite('', name, { at: [x, y] })));

export default levelScene(
  '堵车了，小熊怎么赶去上学？',
  sprite('scenario', 'scenario', { at: [0, -60] }),
  inFrame(
    sprite('car_4', 'car_4', { at: [170, 215] }),
    queue('car_1', 108, -210, -50, 110, 270),
    queue('car_2', 18, -250, -90, 70, 230),
    queue('car_3', -72, -40, 120, 280),
    sprite('car_role', 'car_role', { at: [-205, -72] }),
    sprite('car_lights', 'car_lights', { at: [137, 245], leastGrip: 80 }),
  ),
);

export const texts: LevelTexts = {
  win: '呜哇呜哇！小熊准时到学校',
  over: '堵得连蜗牛都超车了',
  tips: ['警车和别的车，差在哪儿？', '把警车顶上的警灯拖到小熊的车上'],
  share: '玩具城大堵车，小熊有办法先走！',
};
