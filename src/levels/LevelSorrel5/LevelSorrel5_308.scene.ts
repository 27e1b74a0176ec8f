import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '行李太重，热气球飞不起来',
  sprite('hills', 'hills', { at: [0, -60] }),
  inFrame(
    node(
      'balloon',
      {},
      sprite('envelope', 'envelope', { at: [0, -55] }),
      sprite('girl', 'girl', { at: [0, -175] }),
      sprite('jewelry', 'jewelry', { at: [0, -300], active: false }),
      sprite('pants', 'pants1', { at: [0, -275] }),
      sprite('necklace', 'necklace', { at: [0, -174] }),
      // Too heavy to carry.
      sprite('bag', 'bag', { at: [-101, -288] }),
      sprite('money', 'money', { at: [62, -235], active: false }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '连厚裤子也卸下，飞啦！',
  over: '热气球脸都憋红了',
  tips: ['除了背包和金链，还有什么沉甸甸的？', '拖走背包和金链，裤兜往下一划掏出钱袋，钱袋和厚裤子也拖走'],
  share: '行李扔了又扔，怎么还是飞不动？',
};
