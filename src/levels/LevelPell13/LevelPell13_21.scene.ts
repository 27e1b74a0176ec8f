import type { LevelTexts } from '../../level/levelScene.ts';
import { coatSearch } from './coat.ts';

export default coatSearch('安检门响了四声，找找她带了什么', [4, 0, 5, 1], [215, 130]);

export const texts: LevelTexts = {
  win: '四样全找到，上车咯！',
  over: '安检门嘀嘀嘀，唱起了歌',
  tips: ['大衣上有几个口袋？每个都看过了吗？', '把放大镜拖到大衣的每个口袋上'],
  share: '大衣一过安检门就嘀嘀响',
};
