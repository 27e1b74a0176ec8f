import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大热天穿大衣，他快热晕了！',
  sprite('desk', 'desk', { at: [0, -60] }),
  sprite(
    'man',
    'man',
    { at: [-70, -20] },
    sprite('skirt', 'skirt'),
    sprite('fragments', 'fragments', { at: [0, -192] }),
  ),
  sprite('box', 'box1', { at: [-50, -350], active: false }),
  sprite('bag', 'bag1', { at: [195, -270] }, node('caseEnd', { at: [62, 96], size: [100, 60] })),
  sprite('eraser', 'eraser', { at: [205, -60], rotation: -12, active: false }),
);

export const texts: LevelTexts = {
  win: '擦一擦，浑身凉快！',
  over: '他头顶上能煎鸡蛋了',
  tips: ['大衣是用铅笔画的，书包里有橡皮吗？', '来回拖书包，直到笔盒掉出来，快速连点三下笔盒，再用橡皮来回擦大衣'],
  share: '画里的人热晕了，你能帮他脱下大衣吗？',
};
