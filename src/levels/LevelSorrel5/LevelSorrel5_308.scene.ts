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
      sprite('necklace', 'necklace', { at: [0, -165] }),
      sprite('bag', 'bag', { at: [-88, -185] }),
      sprite('money', 'money', { at: [62, -235], active: false }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '裤兜都掏空，终于飞啦！',
  over: '她身上还沉甸甸的，飞不动',
  tips: ['她的棉裤怎么鼓鼓的？', '拖走背包和金链，把棉裤往下一划，拖走钱袋，再拖走棉裤'],
  share: '行李扔了又扔，怎么还是飞不动？',
};
