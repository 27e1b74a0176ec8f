import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让小黑洞把看得见的全吃掉',
  node(
    'mainLayer',
    {},
    sprite('dunes', 'dunes', { at: [-180, -60] }),
    sprite('axe', 'axe', { at: [-180, -250] }),
    sprite('car', 'car', { at: [165, -230] }),
    sprite('chicken', 'chicken', { at: [-545, -240] }),
  ),
  sprite(
    'hole',
    'hole',
    { at: [0, -30] },
    node('holeNode', { size: [140, 140] }),
    sprite('more', 'more', { at: [-20, 155], active: false }),
    sprite('ghost', 'ghost', { at: [0, -20], scale: 0, active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '连题目都吃了，嗝都不打！',
  over: '小黑洞拍拍肚皮，还能再装点',
  tips: ['除了沙漠里的，你还看得见什么？', '把小黑洞拖到斧头、小车和最上面那行字上'],
  share: '小黑洞什么都吃，它还差哪一口？',
};
