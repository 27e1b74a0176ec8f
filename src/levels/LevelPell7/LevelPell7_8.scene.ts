import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The plate on a tub; the whole tub can be touched. */
const plate = (letter: string, x: number, y: number) =>
  sprite(`btn${letter}`, 'btn', { at: [x, y], leastGrip: 150 }, caption(letter, { fontSize: 44 }));

export default levelScene(
  '放水啦，哪个澡盆最先满？',
  sprite('cup', 'cup', { at: [0, -60] }),
  node(
    'errorAnswers',
    {},
    plate('A', 0, 65),
    plate('C', -175, -115),
    plate('D', -195, -325),
    plate('E', 0, -325),
    plate('F', 195, -325),
  ),
  node('rightAnswer', {}, plate('B', 175, -115)),
);

export const texts: LevelTexts = {
  win: '只进不出，B盆先泡上啦',
  over: '水流不到那儿，或者又流走了',
  tips: ['顺着水管看，哪些路被堵住了？', '水只进不出的是B盆，它最先满，点它'],
  share: '水管弯弯绕绕，六只小动物等着泡澡！',
};
