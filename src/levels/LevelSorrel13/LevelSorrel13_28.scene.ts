import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '瓶口太细，乌鸦喝不到水',
  sprite('farm', 'farm', { at: [0, -60] }),
  sprite('figure', 'figure1', { at: [-110, -100] }, node('checkNode', { at: [0, 5], size: [190, 310] })),
  // Pebbles, each a little too thick for the neck of the bottle; only all together can they break it.
  sprite('stone2', 'stone2', { at: [-215, -340], leastGrip: 80 }),
  sprite('', 'stone1', { at: [-95, -362], leastGrip: 80, in: 'stoneArr' }),
  sprite('', 'stone1', { at: [25, -335], leastGrip: 80, in: 'stoneArr' }),
  sprite('', 'stone1', { at: [150, -360], leastGrip: 80, in: 'stoneArr' }),
  sprite('crow', 'crow', { at: [168, 110] }),
);

export const texts: LevelTexts = {
  win: '瓶子变成碗，喝个痛快！',
  over: '乌鸦照了照水面，渴得更厉害',
  tips: ['老故事里用石子，可这只瓶子结实吗？', '快速连点四下瓶子，把它敲成碗，再把乌鸦拖过去'],
  share: '乌鸦喝水，不用石子也行？',
};
