import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const cups = (picture: string, y: number) => row(3, 174, x => sprite('', picture, { at: [x, y] }));
const stars = (y: number, active: boolean) => row(3, 174, x => sprite('', 'star', { at: [x + 52, y], active }));

export default levelScene(
  '客人要来，脏杯子怎么办？',
  sprite('cupboard', 'cupboard', { at: [0, -60] }),
  node('cup2', {}, ...cups('cup_2', 152), ...cups('cup_2', -58)),
  node('cup1', {}, ...cups('cup_1', -58)),
  node('stars', {}, ...stars(214, true), ...stars(4, false)),
  sprite('plate', 'plate', { at: [-130, -284] }),
);

export const texts: LevelTexts = {
  win: '亮晶晶，请客人喝茶！',
  over: '盘子已经很干净啦',
  tips: ['没有抹布？你不是带着手指吗', '用手指来回擦三个脏杯子，擦到发亮'],
  share: '没有抹布也没有水，怎么擦亮杯子？',
};
