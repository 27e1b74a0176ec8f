import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '烂泥挡路，让奶牛吃到草',
  sprite('farm', 'farm', { at: [0, -60] }),
  sprite('grass', 'grass', { at: [-95, -285] }),
  sprite('shit', 'mud', { at: [66, -322] }),
  // One stands at the right edge, the other one just beyond the left.
  sprite('cow1', 'cow', { at: [220, -235] }),
  sprite('cow2', 'cow', { at: [-420, -235] }),
);

export const texts: LevelTexts = {
  win: '绕一圈，蹄子干干净净！',
  over: '奶牛的蹄子，今早刚做过保养',
  tips: ['往前是烂泥，往后走会到哪儿？', '把奶牛往右拖出画面，它从左边回来，再拖到草边'],
  share: '奶牛不肯踩泥，怎么吃到草？',
};
