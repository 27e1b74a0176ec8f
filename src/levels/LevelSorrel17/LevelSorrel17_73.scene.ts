import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大熊拦路！快帮圣诞老人',
  sprite('forest', 'forest', { at: [0, -60] }),
  node(
    'glade',
    { at: [0, -60], size: [580, 706], clips: true },
    sprite('santa', 'santa', { at: [-186, 10] }),
    sprite('bear', 'bear', { at: [130, 0] }),
    sprite('bomb', 'bomb', { at: [-190, -250] }),
    sprite('hammer', 'hammer', { at: [10, -268] }),
    sprite('honey', 'honey', { at: [196, -256] }, sprite('cover', 'cover', { at: [0, 62], leastGrip: 90 })),
    sprite('bee', 'bee', { at: [-400, 110] }),
  ),
);

export const texts: LevelTexts = {
  win: '蜜蜂一来，大熊撒腿就跑！',
  over: '大熊天不怕地不怕，除了……',
  tips: ['大熊偷过蜂蜜，最怕谁来算账？', '先点开蜂蜜的盖子，再把蜂蜜拖给大熊'],
  share: '雪夜送礼，半路杀出一头大熊！',
};
