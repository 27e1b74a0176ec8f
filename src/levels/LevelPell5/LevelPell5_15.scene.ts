import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

/** What grows around the stone becomes larger with it, as in any photo. */
const growing = (picture: string, ...places: [x: number, y: number][]) => places.map(at => sprite('', picture, { at }));

export default levelScene(
  '照片里的石头上有几只瓢虫？',
  sprite('', 'camera', { at: [0, -60] }),
  node(
    'visionNode',
    { at: [0, 20], size: [500, 460], clips: true },
    sprite(
      'stone',
      'stone',
      { scale: 0.3 },
      sprite('antArr', 'ant'),
      sprite('allAnt', 'allAnt', { active: false }),
      ...growing('tuft', [-657, 600], [40, 660], [610, 667], [-590, -467], [-93, -673], [510, -567]),
      ...growing('daisy', [-433, 630], [667, 283], [-693, 83], [-400, -617], [700, -350]),
    ),
  ),
  typedAnswer('editBox', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '放大一看，整整八只！',
  over: '瓢虫们挤着合影，谁也不让',
  tips: ['看不清照片的时候，你会怎么做？', '两根手指把石头放大，数出8只，输入8'],
  share: '红红的一小团，凑近了也数不清！',
};
