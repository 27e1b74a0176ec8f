import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他想吃苹果，快帮帮他',
  sprite('', 'workshop', { at: [0, -60] }),
  sprite('role', 'role', { at: [0, -238] }),
  sprite('line', 'line', { at: [-78, 160], anchor: [0.5, 1], scale: [1, 1.28] }),
  sprite('point', 'point', { at: [-78, -104] }),
  node(
    'hanging',
    {},
    sprite('line_1', 'line', { at: [0, 160], anchor: [0.5, 1], scale: [1, 0.88] }),
    sprite('apple', 'apple', { at: [0, -36] }),
  ),
  sprite('line_2', 'line_2', { at: [-39, 172] }),
  node('collider', { at: [0, 80], size: [110, 130] }),
  node('', { at: [0, -130] }, sprite('hand', 'hand', { at: [-100, 208] })),
);

export const texts: LevelTexts = {
  win: '摇一摇，苹果自己送到嘴边！',
  over: '咚！苹果敲了敲安全帽，滚远了',
  tips: ['他头上的摇把，连着哪根绳子？', '慢慢点他头上的摇把，点九下，苹果就降到嘴边'],
  share: '苹果挂在头顶，怎么吃到嘴里？',
};
