import { label } from '../../engine/label.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const ink = { fontSize: 46, bold: true, color: '#4a2f1c' };

/** Two lines of five characters, each with a gap behind it. The last gap is taken, or more than one reading would do. */
const cells = [...'下雨天留客天留我不留'].flatMap((letter, index): Plan[] => {
  const [x, y] = [(index % 5) * 110 - 245, index < 5 ? 42 : -42];
  return [
    sprite('', 'box', { at: [x, y], size: [58, 72], in: 'boxNodeArr' }, label('', letter, ink)),
    // The gap is narrow; what counts is the place around it.
    sprite(
      '',
      'box',
      { at: [x + 54, y], size: [46, 72], opacity: index < 9 ? 130 : 255, in: 'boxNodeArr' },
      index < 9 ? node('', { size: [88, 88] }) : label('', '！', ink),
    ),
  ];
});

export default levelScene(
  [word('', '老板娘雨天赶客'), word('douHao', '，'), word('', '怎么留下'), word('wenHao', '？')],
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('speech', 'speech', { at: [1, 210] }),
  sprite('girl', 'girl', { at: [-158, -18] }),
  sprite('boy', 'boy', { at: [170, -36] }),
  node('titleLayer', { at: [0, -310], size: [560, 170] }, ...cells),
  // Its ring stands in a corner of the letter's square.
  label('juHao', '。', {
    at: [42, 212],
    anchor: [0.22, 0.3],
    fontSize: 52,
    bold: true,
    color: '#d9463f',
    leastGrip: 84,
  }),
);

export const texts: LevelTexts = {
  win: '下雨天，留客天。留我不？留！',
  over: '老板娘指指大雨：慢走不送',
  tips: ['字条上少了什么？别处借得到吗？', '把题目里的“，”“？”和气泡里的“。”拖进去：“下雨天，留客天。留我不？留”'],
  share: '十个字，换个标点就能住店？',
};
