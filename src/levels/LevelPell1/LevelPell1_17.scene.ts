import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大个子出了布，你怎么赢他？',
  sprite('', 'yard', { at: [0, -60] }),
  inFrame(
    sprite('man1', 'man1', { at: [135, -80] }),
    node(
      'boyParent',
      { at: [-170, -200] },
      sprite('boy', 'boy', { at: [-10, -20] }),
      sprite('hand1', 'hand1', { at: [108, -10] }),
      sprite('hand2', 'hand2', { at: [108, 4], active: false }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '剪刀剪布，赢啦！',
  over: '扇子一扇，你飞去了隔壁操场',
  tips: ['什么能赢布？', '点自己伸出的拳头，它会变成剪刀'],
  share: '他出布，我出石头，这还能赢吗？',
};
