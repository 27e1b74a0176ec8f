import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '忘带钱了，怎么吃上这碗面？',
  sprite('', 'inn', { at: [0, -60] }),
  node(
    'lanterns',
    { at: [0, 185] },
    ...row(4, 138, (x, index) =>
      sprite('', 'lantern', { at: [x, 0] }, sprite(`text_${index + 1}`, `text_${index + 1}`, { at: [0, -6] })),
    ),
  ),
  sprite('landlord', 'landlord', { at: [150, -75] }),
  sprite('', 'counter', { at: [95, -270] }),
  node(
    'tools',
    {},
    sprite('', 'tool_1', { at: [240, -140] }),
    sprite('', 'tool_2', { at: [135, -139] }),
    sprite('', 'tool_3', { at: [10, -133] }),
  ),
  sprite('role', 'role', { at: [-190, -200] }),
);

export const texts: LevelTexts = {
  win: '“概赊账”：先吃，下回再给钱！',
  over: '他对着热气，先吸了三大口',
  tips: ['灯笼上少了哪个字，意思就反过来了？', '用手指来回擦第二盏灯笼上的“不”字'],
  share: '忘带钱包，也能吃上热汤面？',
};
