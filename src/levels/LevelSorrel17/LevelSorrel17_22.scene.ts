import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answer = (name: string, text: string, y: number) =>
  sprite(name, 'bt', { at: [0, y], in: 'btArr' }, label('', text, { fontSize: 34, bold: true, color: '#fff' }));

export default levelScene(
  '会喷火的龙过生日，最讨厌什么？',
  sprite('dragon', 'dragon', { at: [0, 62] }),
  answer('C', 'C. 吹蜡烛', -390),
  answer('A', 'A. 吃蛋糕', -222),
  answer('B', 'B. 拆礼物', -306),
);

export const texts: LevelTexts = {
  win: '呼——蛋糕变成了炭烤味！',
  over: '这个呀，它做梦都想要',
  tips: ['它一张嘴，会吐出什么来？', '点C：它一吹，蜡烛越吹越旺'],
  share: '龙过生日，谁敢端蛋糕过去？',
};
