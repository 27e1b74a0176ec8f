import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '三兄弟跳麻袋，怎样才最铁？',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  inFrame(
    sprite('man1', 'man1', { at: [-190, 50] }, nameTag('A', [0, 148], 112)),
    sprite('man2', 'man2', { at: [0, 50] }, nameTag('B', [0, 148], 112)),
    sprite('man3', 'man3', { at: [190, -276] }, nameTag('C', [0, 142], 112)),
  ),
  sprite('pocket1', 'pocket', { at: [-190, -35] }),
  sprite('pocket2', 'pocket', { at: [0, -35] }),
  sprite('pocket3', 'pocket', { at: [190, -35] }),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '好兄弟，穿一条麻袋！',
  over: '论兄弟情，还差点火候',
  tips: ['好兄弟有福同享，那麻袋呢？', '别用空麻袋，把没套麻袋的他拖给兄弟，挤进同一条'],
  share: '三个人三条麻袋，偏偏有一条用不上？',
};
