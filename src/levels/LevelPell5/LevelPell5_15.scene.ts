import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '照片里的石头上有几只瓢虫？',
  sprite('', 'camera', { at: [0, -60] }),
  node(
    'visionNode',
    { at: [0, 20], size: [500, 460], clips: true },
    sprite('stone', 'stone', { scale: 0.3 }, sprite('antArr', 'ant'), sprite('allAnt', 'allAnt', { active: false })),
  ),
  typedAnswer('editBox', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '放大一看，整整八只！',
  over: '石头上可不是这么多只',
  tips: ['看不清照片的时候，你会怎么做？', '两根手指把石头撑大，数出8只，输入8'],
  share: '照片里有几只瓢虫？凑近看也数不清！',
};
