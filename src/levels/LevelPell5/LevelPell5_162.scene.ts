import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '奶奶想看报，怎么支开小狗？',
  sprite('', 'yard', { at: [0, -60] }),
  inFrame(
    node(
      'animal',
      {},
      sprite('', 'dog', { at: [70, -165] }),
      sprite('', 'reader', { at: [-130, -90] }),
      sprite('', 'slipper', { at: [-70, -350] }),
      sprite('', 'shuttlecock', { at: [130, -340] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '嗖！它追羽毛球去啦',
  over: '奶奶看了半天，还在第一行',
  tips: ['地上哪样东西飞得又快又远？', '按住羽毛球，飞快地往右一划'],
  share: '小狗赶也赶不走，你有什么妙招？',
};
