import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '车又坏了，换辆新'), sprite('smallCar', 'newCar', { scale: 0.5, leastGrip: 90 }), word('', '吧')],
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('box1', 'box1', { at: [-140, 210] }),
  sprite('box2', 'box1', { at: [140, 210] }),
  sprite('box3', 'box1', { at: [-140, 34] }),
  sprite('redBox', 'box2', { at: [140, 34] }),
  sprite('car1', 'car1', { at: [-140, 196] }),
  sprite('car2', 'car2', { at: [140, 196] }),
  sprite('', 'bicycles', { at: [-140, 20] }),
  sprite('car3', 'car3', { at: [140, 20] }),
  sprite('boy', 'boy', { at: [130, -230] }),
  sprite('paint1', 'paint1', { at: [-210, -320] }),
  sprite('paint2', 'paint2', { at: [-80, -320] }),
);

export const texts: LevelTexts = {
  win: '新车入库，出发兜风！',
  over: '破车又咳了两口黑烟',
  tips: ['框里的车都拖不动，框外呢？', '把题目里的小汽车拖进红框'],
  share: '哪儿能找到一辆新车？',
};
