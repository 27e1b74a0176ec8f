import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const name = (node: string, words: string, y: number) =>
  label(node, words, { at: [0, y], size: [150, 36], fontSize: 30, bold: true, color: '#6b4226' });

export default levelScene(
  [word('title1', '阿朵'), word('title2', '家派谁去守边关？')],
  sprite('court', 'court', { at: [0, -60] }, node('champion', { at: [132, 288], size: [110, 90] })),
  sprite(
    'plank',
    'plank',
    { at: [0, -70] },
    sprite('father', 'father', { at: [-112, -66] }, name('', '老爹', -75)),
    sprite('brother', 'brother', { at: [112, -66] }, name('', '小弟', -67)),
    sprite('icon', 'icon', { at: [0, 148] }, name('nameLabel', '大黄', -76)),
    sprite('indicator', 'indicator'),
  ),
  sprite('bt', 'bt', { at: [0, -358] }, caption('抽签', { color: '#ffffff' })),
);

export const texts: LevelTexts = {
  win: '箭法第一的阿朵，说走就走！',
  over: '转盘上三位，齐刷刷退了一步',
  tips: ['射箭第一名不在转盘上，她的名字还写在哪儿？', '点题目里的“阿朵”'],
  share: '转盘转来转去，到底该派谁？',
};
