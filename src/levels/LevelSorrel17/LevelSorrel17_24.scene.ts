import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answers = { A: '往左飞', B: '往右飞', C: '直直落下', D: '先上后下' };

export default levelScene(
  '在最高点剪断绳子，球怎么掉？',
  sprite('stage', 'stage', { at: [0, 105] }),
  sprite('sway', 'sway', { at: [0, 105] }),
  ...Object.entries(answers).map(([letter, answer], index) =>
    sprite(
      letter,
      'bt',
      { at: [index % 2 ? 152 : -152, index < 2 ? -190 : -340], in: 'btArr' },
      caption(`${letter}. ${answer}`, { fontSize: 38 }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '最高点停一停，直直往下掉！',
  over: '这球可没练过杂技',
  tips: ['荡到最高点的那一瞬间，球还在动吗？', '停住的球只会直直落下，点C'],
  share: '剪断秋千绳，球会往哪掉？',
};
