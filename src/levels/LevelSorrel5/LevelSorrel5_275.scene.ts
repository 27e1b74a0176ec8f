import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const girl = (number: number, x: number, mug = -40) =>
  sprite(
    `girl${number}`,
    'girl1',
    { at: [x, -215], in: 'girlArr' },
    node('checkNode', { size: [90, 200] }),
    sprite('hand', `hand${number}`, { at: [0, mug] }),
  );

export default levelScene(
  '谁的杯子最大？',
  node(
    'mainLayer',
    {},
    sprite('snow', 'snow', { at: [180, -60] }),
    girl(1, -195),
    girl(2, 0),
    girl(3, 195),
    // She looks over its rim.
    girl(4, 480, -64),
  ),
);

export const texts: LevelTexts = {
  win: '这哪是杯子，是浴缸吧！',
  over: '比了半天，也就差一小口',
  tips: ['右边那一大团热气是哪儿来的？', '把画面往左拖，点最大的杯子'],
  share: '三个杯子比大小，为什么都不对？',
};
