import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answer = (text: string, x: number, rotation = 0) =>
  sprite(
    `bt${text}`,
    'bt',
    { at: [x, 0], in: 'btArr' },
    label('Label', text, { rotation, fontSize: 70, bold: true, color: '#6b4226', leastGrip: 116 }),
  );
const copy = () => sprite('copy', 'rabbit', { active: false, in: 'copies' });

export default levelScene(
  '帽子里有几只兔子？',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('rabbit', 'rabbit', { at: [0, -10] }),
  sprite('hat', 'hat', { at: [0, -130] }),
  sprite('endless', 'endless', { at: [0, -60], active: false }),
  node(
    'answers',
    { at: [0, -345], size: [600, 140] },
    answer('1', -204),
    // It hangs loose, for whoever wonders whether it turns.
    answer('8', -68, 14),
    answer('12', 68),
    answer('66', 204),
  ),
  inFrame(node('mainLayer', { at: [0, -10] }, copy(), copy(), copy())),
);

export const texts: LevelTexts = {
  win: '8躺下来，就是无穷多！',
  over: '兔子笑弯了耳朵',
  tips: ['兔子怎么拽都拽不完，无穷多怎么写？', '用手指把8转成躺着的样子，再松手'],
  share: '这顶帽子里的兔子，你数得清吗？',
};
