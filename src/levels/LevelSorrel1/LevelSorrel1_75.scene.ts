import { layout } from '../../engine/layout.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const question = (noun: string) => [
  caption(noun, { in: 'others' }),
  caption('的', { leastGrip: 80, in: 'label0Array' }),
  caption('后面是什么？', { in: 'others' }),
];

export default levelScene(
  question('山'),
  sprite('mountain', 'mountain', { at: [0, 158], in: 'itemArray' }),
  layout('title2', { at: [0, -38] }, ...question('海')),
  sprite('sea', 'sea', { at: [0, -236], in: 'itemArray' }),
);

export const texts: LevelTexts = {
  win: '“山”后面是“的”，“海”后面也是！',
  over: '翻过山，渡过海，鞋都磨破了',
  tips: ['“山”字后面，紧跟着哪个字？', '两个问题里各有一个“的”字，都点一下'],
  share: '翻山越海都找不到，答案藏在哪儿？',
};
