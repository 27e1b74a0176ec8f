import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '冰淇淋都在里面，怎么开门？',
  sprite('store', 'store', { at: [0, -60] }),
  sprite('door1', 'door1', { at: [-40, -115], scale: 0.92 }),
  sprite('ghost', 'ghost', { at: [-40, -190] }),
  sprite('door2', 'door2', { at: [-40, -115], scale: 0.92 }),
  sprite('bt', 'bt1', { at: [-224, -60] }),
);

export const texts: LevelTexts = {
  win: '指纹对上了，敞开吃！',
  over: '企鹅趴在门缝上闻香味',
  tips: ['门边的面板上画着什么？', '按住指纹别松手，等门打开'],
  share: '一屋子冰淇淋，门却推不开！',
};
