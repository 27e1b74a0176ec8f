import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '逛完超市，快带他去出口',
  node(
    'mainLayer',
    {},
    ...row(4, 500, x => sprite('', 'aisle', { at: [x, -60] })),
    sprite('wall', 'wall', { at: [875, 30] }),
    sprite('guide', 'guide', { at: [-150, 225] }),
    sprite('doorOut', 'doorOut', { at: [-500, 138] }),
    sprite('door1', 'door1', { at: [-500, -69] }),
    sprite('doorIn', 'doorIn', { at: [204, 138] }),
    sprite('door2', 'door1', { at: [204, -69] }),
    sprite('ghost', 'ghost', { at: [204, -104], opacity: 0 }),
  ),
  sprite('boy', 'boy1', { at: [0, -125] }),
  sprite('btLeft', 'bt', { at: [-200, -340], scale: [-1, 1] }),
  sprite('btOK', 'jump', { at: [0, -340] }),
  sprite('btRight', 'bt', { at: [200, -340] }),
);

export const texts: LevelTexts = {
  win: '把超市推过来，出口就到啦！',
  over: '货架上的苹果都认识他了',
  tips: ['按住箭头时，动的是他还是超市？', '按住向右的箭头别松手，把出口推到他面前'],
  share: '出口在左边，为什么越走越远？',
};
