import type { LevelTexts } from '../../level/levelScene.ts';
import { coatSearch } from './coat.ts';

export default coatSearch('做检查前，帮奶奶找齐四样宝贝', [1, 3, 2, 4], [-215, 40]);

export const texts: LevelTexts = {
  win: '都找齐啦，检查一会儿就好',
  over: '奶奶拍拍大衣，叮叮当当',
  tips: ['奶奶怕丢东西，会收在哪儿？', '把放大镜拖到大衣的每个口袋上'],
  share: '奶奶的宝贝都藏在大衣里',
};
