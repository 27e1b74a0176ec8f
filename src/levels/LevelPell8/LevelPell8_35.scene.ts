import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const cups = (picture: string, y: number) => row(3, 174, x => sprite('', picture, { at: [x, y] }));
const stars = (y: number, active: boolean) => row(3, 174, x => sprite('', 'star', { at: [x + 52, y], active }));

export default levelScene(
  '六位客人，蓝杯子怎么才三个？',
  sprite('cupboard', 'cupboard', { at: [0, -60] }),
  node('cup2', {}, ...cups('cup_2', 143), ...cups('cup_2', -67)),
  node('cup1', {}, ...cups('cup_1', -67)),
  node('stars', {}, ...stars(205, true), ...stars(-5, false)),
  sprite('plate', 'plate', { at: [-130, -284] }),
);

export const texts: LevelTexts = {
  win: '擦掉灰，它们也是蓝的！',
  over: '有客人空着手，也跟着喊干杯',
  tips: ['棕色的杯子，本来就是棕色的吗？', '用手指来回擦三个棕色的杯子，擦到变蓝'],
  share: '明明有六个杯子，颜色却对不上！',
};
