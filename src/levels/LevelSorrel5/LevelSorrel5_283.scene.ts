import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小丑不好意思上台，怎么办？',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('people', 'people', { at: [0, -80] }),
  sprite('curtain', 'curtain1', { at: [0, 20] }),
  sprite('shoes', 'shoes', { at: [0, -305] }),
  sprite('smudge', 'smudge', { at: [0, -305] }),
  node('shoesCheckNode', { at: [0, -305], size: [350, 150] }),
);

export const texts: LevelTexts = {
  win: '鞋子锃亮，小丑闪亮登场！',
  over: '观众手都拍红了，他还在犹豫',
  tips: ['帘子下面露出了什么？干净吗？', '在他的鞋上来回擦，把泥擦干净'],
  share: '小丑躲在帘子后面，他在怕什么？',
};
