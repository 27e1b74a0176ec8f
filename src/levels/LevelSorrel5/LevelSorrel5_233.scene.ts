import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '雨太大，怎么接大小姐下车？',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('girl2', 'girl2', { at: [-145, 20] }, nameTag('C', [-60, 187])),
  sprite('umbrella', 'umbrella', { at: [-42, 0] }),
  sprite('car', 'car', { at: [104, -190] }),
  sprite('girl1', 'girl1_1', { at: [154, -255] }, nameTag('B', [0, 168])),
  node('carCheckNode', { at: [-65, -212] }),
  sprite(
    'man',
    'man1',
    { at: [-215, -212] },
    node('boyCheckNode', { at: [0, -40], size: [120, 220] }),
    nameTag('A', [0, 100]),
  ),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '有伞的人，最有风度！',
  over: '大小姐探头看看雨，又缩了回去',
  tips: ['空着手去接她，两个人会怎样？', '先把伞拖给他，再把他拖到车门边'],
  share: '下着大雨，她坐在车里不肯出来！',
};
