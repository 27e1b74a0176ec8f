import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const ear = (name: string, x: number) => node(name, { at: [x, 126], size: [124, 164], leastGrip: 100 });

export default levelScene(
  '太吵啦！快让小熊睡着',
  sprite('bedroom', 'bedroom', { at: [0, -60] }),
  sprite('bear', 'bear_1', { at: [0, -50] }, ear('left', -102), ear('right', 102)),
  sprite('soundbox_1', 'soundbox', { at: [-222, -288] }),
  sprite('soundbox_2', 'soundbox', { at: [222, -288] }),
  sprite('hand_1', 'hand', { at: [-128, 20], active: false }),
  sprite('hand_2', 'hand', { at: [128, 20], scale: [-1, 1], active: false }),
);

export const texts: LevelTexts = {
  win: '捂住耳朵，世界清静了',
  over: '咚次哒次！小熊气成了包子',
  tips: ['吵闹声是从哪儿钻进去的？', '两根手指同时按住小熊双耳'],
  share: '邻居在蹦迪，小熊怎么才能睡着？',
};
