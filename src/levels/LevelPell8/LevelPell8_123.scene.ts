import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '风筝挂在树上，帮他拿下来',
  sprite('', 'park', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [112, -17] }),
  sprite('kite', 'kite', { at: [225, 148] }),
  sprite('ladder', 'ladder', { at: [215, -305] }),
  sprite('role', 'role', { at: [-40, -62], anchor: [0.5, 1] }, node('hand', { at: [-74, -122] })),
  sprite('balloon', 'balloon', { at: [-215, -250], anchor: [0.5, 0], scale: 0.85 }),
  sprite('stone', 'stone', { at: [-190, -345] }),
);

export const texts: LevelTexts = {
  win: '抓着气球，飞上去啦！',
  over: '风筝表示上面风景很好',
  tips: ['石头太矮，梯子散架了，什么会往上飞？', '把气球拖给小男孩，让他飞上去'],
  share: '风筝挂在树梢，不爬树怎么拿？',
};
