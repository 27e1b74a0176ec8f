import { sprite } from '../../engine/sprite.ts';
import type { LevelTexts } from '../../level/levelScene.ts';
import { coatSearch } from './coat.ts';

export default coatSearch(
  '巨龙要看四件宝贝，才肯放行',
  [0, 5, 4, 2],
  [215, -130],
  sprite('dragon', 'dragon', { at: [-80, 150], in: 'others' }),
);

export const texts: LevelTexts = {
  win: '巨龙看过瘾了，请进城堡！',
  over: '巨龙搓着爪子，还没看过瘾',
  tips: ['公主的宝贝，总不会拿在手上吧？', '把放大镜拖到大衣的每个口袋上'],
  share: '巨龙守门，只认亮晶晶的宝贝',
};
