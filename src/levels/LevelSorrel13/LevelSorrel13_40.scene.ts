import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他的虎皮鹦鹉不见了，快找找',
  sprite('night', 'night', { at: [0, -60] }),
  sprite('house2', 'house2', { at: [0, -218] }),
  sprite('boy', 'boy', { at: [130, -190] }),
  sprite('cage', 'cage', { at: [-180, -320] }),
  sprite('bird', 'bird', { at: [-88, 34], depth: 1 }),
  sprite('house1', 'house1', { at: [-65.5, 76], depth: 2 }),
);

export const texts: LevelTexts = {
  win: '躲在烟囱后面取暖呢！',
  over: '外面好冷，它躲到哪儿去了？',
  tips: ['下雪天，哪儿最暖和？', '把烟囱往右推'],
  share: '下雪了，小鹦鹉躲到哪儿去了？',
};
