import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Their places are those of their hands. */
const person = (picture: string, x: number, y: number) =>
  sprite('', picture, { at: [x, y], anchor: [0.5, 0.33] }, node('lap', { at: [16, -55], size: [50, 40] }));
/** Who takes the plate just beside it means the plate. */
const apple = (x: number, y: number) => sprite('', 'apple', { at: [x, y], leastGrip: 0 });

export default levelScene(
  '每人一个苹果，盘里还得留一个',
  sprite('', 'picnic', { at: [0, -60] }),
  node('roles', {}, person('role_1', -186, -80), person('role_2', -10, -94), person('role_3', 152, -94)),
  sprite('bowl', 'bowl', { at: [0, -335] }, apple(-62, 46), apple(62, 46), apple(0, 38)),
  sprite('thumbs', 'thumbs_1', { active: false }),
);

export const texts: LevelTexts = {
  win: '连盘子一起送，聪明！',
  over: '盘子不想空着，人也不想空手',
  tips: ['最后一个苹果，非得离开盘子吗？', '先把苹果拖给两个人，再把盘子拖给第三个人'],
  share: '三个人分三个苹果，盘里怎么还有一个？',
};
