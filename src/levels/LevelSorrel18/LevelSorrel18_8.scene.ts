import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** One of the two answers to a question; a tap on its words counts as well. */
const option = (text: string, x: number, y: number) =>
  sprite(
    'circle',
    'circle1',
    { at: [x, y], in: 'btArr' },
    node('TouchNode', { size: [264, 76], at: [104, 0] }),
    caption(text, { fontSize: 30, at: [132, 2], size: [204, 60], align: 'left' }),
  );

const question = (text: string, [one, other]: [string, string], y: number) => [
  sprite('', 'frame', { at: [0, y], in: 'bgArr' }, caption(text, { fontSize: 34, at: [0, 33] })),
  option(one, -240, y - 27),
  option(other, 28, y - 27),
];

export default levelScene(
  '女朋友的三道送命题，怎么答？',
  sprite('wall', 'wall', { at: [0, -60] }),
  inFrame(sprite('girl', 'calm', { at: [-120, -300] })),
  ...question('我今天有什么不一样？', ['剪头发了吧？', '比昨天更好看'], 210),
  ...question('逛街走累了，怎么办？', ['我背你回去', '那就别逛了'], 62),
  ...question('我没生气，你玩你的吧', ['好，谢谢理解', '不玩了，陪你'], -86),
  sprite('btOK', 'btOK', { at: [170, -320] }, caption('选好了', { color: '#fffaf0' })),
);

export const texts: LevelTexts = {
  win: '满分！她笑得比奶茶还甜',
  over: '她抱起胳膊，空气凉飕飕的',
  tips: ['换成是你，最想听到哪一句？', '依次点“比昨天更好看”“我背你回去”“不玩了，陪你”，再点“选好了”'],
  share: '她说“我没生气”，这话该怎么接？',
};
