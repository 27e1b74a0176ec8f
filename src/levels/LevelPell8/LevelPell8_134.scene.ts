import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const hole = (x: number) => sprite('', 'ball_hole', { at: [x, 200] }, node('cup', { size: [50, 40] }));

export default levelScene(
  '球打得笔直，怎么不进洞？',
  sprite('ball_table', 'ball_table', { at: [0, -60] }),
  node('ball_holes', {}, hole(-110), hole(110)),
  sprite('ball_1', 'ball_1', { at: [0, 148] }, node('core', { size: [20, 20] })),
  sprite('ball_2', 'ball_2', { at: [0, 72] }),
  sprite('golfer', 'golfer', { at: [-64, -145] }),
  sprite('ball_pole', 'ball_pole', { at: [0, -95], leastGrip: 90 }),
  // Her fingers, round the grip of the club.
  sprite('', 'fingers', { at: [0, -165] }),
);

export const texts: LevelTexts = {
  win: '球不就洞，洞来就球！',
  over: '小球打了个来回，又歇着了',
  tips: ['球没打歪，会不会是洞的位置不对？', '把一个洞拖到球的正前方，再点球杆'],
  share: '一杆打出去，球和洞又擦肩而过！',
};
