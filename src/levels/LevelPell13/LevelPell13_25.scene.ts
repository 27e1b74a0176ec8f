import { sprite } from '../../engine/sprite.ts';
import type { LevelTexts } from '../../level/levelScene.ts';
import { coatSearch } from './coat.ts';

export default coatSearch(
  '飞船太沉，找出四样纪念品',
  [5, 1, 3, 0],
  [215, 20],
  sprite('rocket', 'rocket', { at: [-185, -20], in: 'others' }),
);

export const texts: LevelTexts = {
  win: '变轻啦，飞船出发回地球！',
  over: '飞船抖了三抖，屁股没离地',
  tips: ['在月亮上逛了一天，买的东西在哪儿？', '把放大镜拖到大衣的每个口袋上'],
  share: '从月亮回家，行李超重了',
};
