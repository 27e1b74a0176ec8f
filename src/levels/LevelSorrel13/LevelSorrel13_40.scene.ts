import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他的虎皮鹦鹉不见了，快找找',
  sprite('night', 'night', { at: [0, -60] }),
  sprite('house2', 'house2', { at: [0, -218] }),
  sprite('boy', 'boy', { at: [130, -190] }),
  sprite('cage', 'cage', { at: [-180, -320] }),
  sprite('bird', 'bird', { at: [-62, 34], depth: 1 }),
  sprite('house1', 'house1', { at: [-65.5, 84], depth: 2 }),
);

export const texts: LevelTexts = {
  win: '找到啦，烟囱后面最暖和！',
  over: '鹦鹉平时话最多，今天不吭声',
  tips: ['雪地上有它的脚印，通到哪儿？', '把烟囱往右拖'],
  share: '下雪了，小鹦鹉躲到哪儿去了？',
};
