import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const lines = [
  '两只眼睛',
  '四只眼睛',
  '四条小腿',
  '六只眼睛',
  '八条小腿',
  '两条尾巴',
  '扑通一声',
  '六条小腿',
  '跳下水去',
];

const leaf = (line: string, index: number) =>
  sprite(
    `button${index}`,
    'leaf',
    { at: [(index % 3) * 184 - 184, -142 - Math.floor(index / 3) * 102], in: 'itemButton' },
    caption(line, { fontSize: 36, color: '#fffdf7' }),
  );

export default levelScene(
  '两只青蛙两张嘴，后两句呢？',
  sprite('pond', 'pond', { at: [0, -60] }),
  sprite('frog1', 'frog', { at: [-130, 180], in: 'frogs' }),
  sprite('frog2', 'frog', { at: [130, 180], scale: [-1, 1], in: 'frogs' }),
  sprite('answer1', 'slot', { at: [-105, 14], in: 'answerLabel' }),
  sprite('answer2', 'slot', { at: [105, 14], in: 'answerLabel' }),
  ...lines.map(leaf),
);

export const texts: LevelTexts = {
  win: '四只眼睛八条腿，数对啦！',
  over: '青蛙一拍荷叶，又唱跑调了',
  tips: ['一只青蛙两只眼睛四条腿，两只呢？', '先点“四只眼睛”，再点“八条小腿”'],
  share: '数青蛙的儿歌，你还会接吗？',
};
