import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

const milk = (x: number, y: number, rotation: number) =>
  sprite('milk', 'milk', { at: [x, y], rotation, in: 'milkArr' });

export default levelScene(
  '超市大减价，他搬回来几盒奶？',
  sprite('table', 'table', { at: [0, -60] }),
  // Whatever is put down on it stays in sight.
  typedAnswer('answer', { at: [0, -354], maxLength: 6 }),
  sprite('bag', 'bag', { at: [-135, -208] }),
  sprite('offer', 'offer', { at: [130, -205] }),
  milk(-72, 186, -13),
  milk(150, 172, 21),
  milk(14, -12, 8),
  milk(-198, 190, -8),
  milk(-70, 188, 3),
  milk(62, 176, -4),
  milk(152, 174, 6),
  milk(-146, 2, 7),
  milk(12, -10, -6),
  milk(172, -14, 12),
);

export const texts: LevelTexts = {
  win: '十盒！冰箱可塞不下了',
  over: '这个数，奶牛听了都笑',
  tips: ['哪盒牛奶底下还露着一个角？', '把奶盒一个个拖开，数出10盒，输入10'],
  share: '桌上一共有几盒牛奶？再数数看！',
};
