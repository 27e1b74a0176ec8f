import { sprite } from '../../engine/sprite.ts';
import type { LevelTexts } from '../../level/levelScene.ts';
import { coatSearch } from './coat.ts';

export default coatSearch(
  '磁铁要开了，快掏空大衣！',
  [3, 2, 0, 5],
  [-215, -130],
  sprite('magnet', 'magnet', { at: [-195, 160], in: 'others' }),
);

export const texts: LevelTexts = {
  win: '宝贝掏出来了，开磁铁！',
  over: '磁铁咂着嘴，盯上了她的大衣',
  tips: ['博士自己忘了，口袋会记得吗？', '把放大镜拖到大衣的每个口袋上'],
  share: '博士的口袋里，什么都有',
};
