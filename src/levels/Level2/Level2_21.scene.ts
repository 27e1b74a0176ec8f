import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** A name is stuck to the cup, below the egg. */
const egg = (index: number, x: number, y: number) =>
  sprite(`bald${index}`, `bald${index}`, { at: [x, y], anchor: [0.5, 0.17], in: 'baldArray' });

export default levelScene(
  '四颗蛋一个样，名字该贴给谁？',
  sprite('', 'barn', { at: [0, -60] }),
  sprite('hen', 'hen', { at: [0, -150] }),
  egg(1, -190, 60),
  egg(2, 190, 60),
  egg(3, -190, -215),
  egg(4, 190, -215),
  ...row(4, 130, (x, index) =>
    sprite(
      `label${index + 1}`,
      'label',
      { at: [x, -345], in: 'labelArray' },
      caption('ABCD'[index], { fontSize: 50, at: [0, 2] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '名字早就写在蛋壳上啦！',
  over: '蛋里敲了两下：我叫啥来着？',
  tips: ['蛋壳上的裂缝，像不像字母？', '把字母拖到蛋上：左上A，右上D，左下B，右下C'],
  share: '四颗蛋长得一模一样，谁是谁？',
};
