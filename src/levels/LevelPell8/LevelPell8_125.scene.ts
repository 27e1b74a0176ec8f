import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '学金鸡独立，该点哪儿？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('stone', 'stone', { at: [-60, -306] }),
  sprite('role_3', 'role_3', { at: [160, 200] }),
  sprite('role', 'role_1', { at: [-60, -230], anchor: [0.5, 0] }, node('feet', { at: [0, 37], size: [170, 150] })),
);

export const texts: LevelTexts = {
  win: '单脚站得比公鸡还稳！',
  over: '扑通！师父栽进云堆里了',
  tips: ['只有一次机会。公鸡是怎么站的？', '点师父的脚，他就抬起一条腿'],
  share: '一根石柱，一只脚，老师父站得稳吗？',
};
