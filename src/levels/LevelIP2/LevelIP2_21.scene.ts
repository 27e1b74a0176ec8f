import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他要开车溅她一身水，帮帮她',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [-190, -75] }),
  node(
    'boyLayer',
    { at: [45, -128], scale: 0.6 },
    sprite('boy', 'boy', { at: [0, 60] }),
    sprite('car', 'car', { at: [0, -50] }),
  ),
  sprite('girl', 'girl1', { at: [-150, -230] }, node('reach', { at: [0, 36], size: [130, 140] })),
  sprite('bomb', 'bomb', { at: [-70, -240], opacity: 0 }),
  sprite('ice', 'ice', { at: [95, -355] }),
  sprite('sugar', 'sugar', { at: [215, -340] }),
  sprite('balloon', 'balloon', { at: [190, 120] }),
);

export const texts: LevelTexts = {
  win: '气球一拉，水花溅不着啦！',
  over: '水坑有个毛病：专往裙子上跳',
  tips: ['地上都会溅到水，哪儿溅不到？', '把气球拖给小女孩'],
  share: '小车要冲水坑了，谁来帮帮她？',
};
