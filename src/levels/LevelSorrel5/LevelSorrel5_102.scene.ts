import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '房子后面藏着什么？瞧瞧去',
  sprite('meadow', 'meadow', { at: [0, -60] }),
  sprite('box', 'box', { at: [0, -215] }),
  inFrame(
    sprite(
      'home',
      'home',
      { at: [0, -75] },
      sprite('people', 'people', { at: [-70, -50] }),
      sprite('curtain', 'curtain1', { at: [-70, -45] }, node('curtainCheckNode', { size: [170, 150] })),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '两只手推开房子，后面有份礼物！',
  over: '房子咯咯直笑：好痒，好痒！',
  tips: ['房子挡住了什么？谁说它不能动？', '两根手指同时按住房子，把它拖到一边，再点后面的礼物'],
  share: '绕不过去，也看不穿，房子后面有什么？',
};
