import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '一只羊怀孕了，\n一个月后有几只羊？',
  sprite('pasture', 'pasture', { at: [0, -60] }),
  sprite('icon', 'sheep', { at: [0, 15] }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '狼露馅了，羊全跑光啦！',
  over: '羊群咩咩直叫，没有一只点头',
  tips: ['每一只都是羊吗？看看尾巴和嘴巴', '羊群里混进了狼，羊都会跑光，输入0'],
  share: '数羊也能数错？这群羊不简单',
};
