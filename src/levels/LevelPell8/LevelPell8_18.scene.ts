import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把躲在羊群里的狼引出来',
  sprite('meadow', 'meadow', { at: [0, -60] }),
  node('leftCollider', { at: [-255, -60], size: [100, 730] }),
  node('rightCollider', { at: [255, -60], size: [100, 730] }),
  sprite('grass', 'grass', { at: [-185, 60] }),
  sprite('grass_2', 'grass_2', { at: [192, 76] }),
  sprite('wolf', 'wolf', { at: [52, -8] }),
  sprite('bigSheep', 'bigSheep', { at: [-20, 0] }),
  node(
    'sheeps',
    { at: [0, -270] },
    sprite('', 'sheep', { at: [-100, 0] }),
    sprite('', 'sheep', { at: [4, 44] }),
    sprite('', 'sheep', { at: [100, -24] }),
  ),
);

export const texts: LevelTexts = {
  win: '哈！大灰狼自己跑出来了',
  over: '羊群里有人捏着嗓子咩咩叫',
  tips: ['大灰狼最爱追哪一种小羊？', '把一只小羊单独拖到草地最左边或最右边'],
  share: '羊群里藏着一只狼，你能引它出来吗？',
};
