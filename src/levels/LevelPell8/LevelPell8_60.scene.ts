import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '我的钉子掉了，快帮我找找',
  sprite('', 'barn', { at: [0, -60] }),
  sprite('prop_6', 'prop_6', { at: [-150, -45] }),
  sprite('prop_5', 'prop_5', { at: [120, -150] }),
  sprite('prop_2', 'prop_2', { at: [115, -125] }, node('depths', { at: [0, -20], size: [180, 130] })),
  sprite('prop_1', 'prop_1', { at: [-205, -335] }),
  sprite('prop_3', 'prop_3', { at: [0, -335] }),
  sprite('prop_4', 'prop_4', { at: [205, -335] }),
);

export const texts: LevelTexts = {
  win: '吸住啦，钉子自己跳出来！',
  over: '玩躲猫猫，这颗钉子没输过',
  tips: ['钉子是铁做的，它最听谁的？', '把磁铁拖到草堆上'],
  share: '草堆里找钉子，你有什么好办法？',
};
