import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** A fruit with its name, which can be touched as well. */
const option = ([picture, name]: [string, string], x: number, y: number) =>
  sprite(
    'circle',
    'circle1',
    { at: [x, y], in: 'btArr' },
    node('TouchNode', { size: [106, 160], at: [0, -20] }),
    sprite('', picture),
    caption(name, { fontSize: 32, at: [0, -72] }),
  );

const question = (text: string, fruit: [string, string][], y: number) => [
  sprite('', 'frame', { at: [0, y], in: 'bgArr' }, caption(text, { fontSize: 42, at: [0, 88] })),
  ...fruit.map((each, place) => option(each, 108 * (place - 2), y)),
];

export default levelScene(
  '两道水果谜语，你听得出来吗？',
  sprite('orchard', 'orchard', { at: [0, -60] }),
  ...question(
    '谁最忙？',
    [
      ['apple', '苹果'],
      ['banana', '香蕉'],
      ['mango', '芒果'],
      ['melon', '西瓜'],
      ['berry', '草莓'],
    ],
    152,
  ),
  ...question(
    '谁舍不得走？',
    [
      ['peach', '桃子'],
      ['durian', '榴莲'],
      ['grapes', '葡萄'],
      ['lemon', '柠檬'],
      ['pear', '梨'],
    ],
    -124,
  ),
  sprite('btOK', 'btOK', { at: [0, -335] }, caption('选好了', { color: '#fffaf0' })),
);

export const texts: LevelTexts = {
  win: '芒果最“忙”，榴莲最“留恋”',
  over: '水果们笑得滚来滚去',
  tips: ['水果的名字念出来，像哪个词？', '点“芒果”和“榴莲”，再点“选好了”'],
  share: '水果也会说谐音笑话，你能接住几个？',
};
