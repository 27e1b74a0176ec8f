import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const peaches = [
  [-78, 120],
  [2, 200],
  [82, 96],
  [162, 200],
  [242, 110],
].map(([x, y]): Plan => sprite('peach', 'peach', { at: [x, y], anchor: [0.5, 1], in: 'peachArr' }));

export default levelScene(
  '神仙也够不着桃子',
  sprite('', 'heaven', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [84, -250], anchor: [0.5, 0] }),
  sprite('boy', 'boy', { at: [-190, -180] }),
  ...peaches,
  node('checkNode', { at: [84, -112], size: [190, 276] }),
);

export const texts: LevelTexts = {
  win: '蟠桃管够，随便吃！',
  over: '神仙法力无边，可惜胳膊有边',
  tips: ['手够不着，桃子能不能自己掉下来？', '快速连点七下树干，中间别停'],
  share: '蟠桃就在头顶，神仙也干着急！',
};
