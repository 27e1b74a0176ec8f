import { mask } from '../../engine/mask.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鸭子一家的邻居是谁？',
  sprite('', 'frame', { at: [0, -60] }),
  mask(
    'view',
    { picture: 'pane', at: [0, -57], clips: true },
    sprite(
      'parentNode',
      'house',
      {},
      sprite('boy', 'boy', { at: [416, -32] }),
      sprite('', 'railing', { at: [400, -104] }),
      // The parents look over the railing, the little ones through it.
      sprite('duck1', 'duck', { at: [-88, -54], size: [182, 182], in: 'duckArr' }),
      sprite('duck2', 'duck', { at: [66, -50], size: [182, 182], scale: [-1, 1], in: 'duckArr' }),
      sprite('duck3', 'duck', { at: [110, -98], size: [84, 84], in: 'duckArr' }),
      sprite('duck4', 'duck', { at: [-20, -96], size: [84, 84], in: 'duckArr' }),
      sprite('', 'railing', { at: [0, -104] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '隔壁住着个小天文学家！',
  over: '数来数去，全是自家人',
  tips: ['鸭子家在这儿，那隔壁呢？', '把画面往左拖，点隔壁阳台上的男孩'],
  share: '鸭子一家在阳台上嘎嘎叫，隔壁是谁？',
};
