import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '纪念日，怎么才够浪漫？',
  node(
    'mainLayer',
    {},
    sprite('room', 'room1', { at: [180, -60] }, node('btCheckNode', { at: [-165, 180], size: [140, 250] })),
    node('table', { at: [-4, -100], size: [130, 170] }),
    sprite('girl', 'girl1', { at: [-170, -190] }, nameTag('B', [-25, 200])),
    sprite(
      'boy',
      'boy1',
      { at: [135, -190] },
      node('boyCheckNode', { at: [0, -20], size: [120, 200] }),
      nameTag('A', [0, 180]),
    ),
    sprite('flower', 'flower', { at: [445, -98] }),
  ),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '烛光配鲜花，太浪漫了！',
  over: '蜡烛很努力，气氛没跟上',
  tips: ['烛光什么时候最好看？他手里该拿什么？', '点开关关灯，再把画面往左拖，把花拖给他'],
  share: '蜡烛点了，她却打起了哈欠……',
};
