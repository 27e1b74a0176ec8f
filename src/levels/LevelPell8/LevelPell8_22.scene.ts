import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Below the ground nobody floats: the heights in this part of the scene are counted from there. */
const GROUND = -400;
const window = (picture: string, x: number, y: number) => sprite('', picture, { at: [x, y - GROUND] });

export default levelScene(
  '帮他飘到心上人的窗前！',
  sprite('house', 'house', { at: [0, -60] }),
  node(
    'air',
    { at: [0, GROUND] },
    node(
      'girls',
      {},
      window('girl_1', -190, 172),
      window('girl_2', 190, 172),
      window('girl_3', 190, -85),
      window('girl_4', -190, -85),
    ),
    sprite(
      'boy',
      'boy',
      { at: [0, 225] },
      node('body', { at: [0, -70], size: [70, 130] }),
      sprite('expression', 'expression_1', { at: [0, -24] }),
      sprite('cactus', 'cactus', { at: [0, -113] }),
      sprite('heart_1', 'heart', { at: [118, 82], active: false }),
      sprite('heart_2', 'heart', { at: [72, 40], active: false }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '原来你也爱仙人掌！',
  over: '气球比他还着急，晃来晃去',
  tips: ['他怀里抱着什么宝贝？', '把他拖到左下角的窗前，那里也养着仙人掌'],
  share: '四扇窗，四位姑娘，谁能让他心动？',
};
