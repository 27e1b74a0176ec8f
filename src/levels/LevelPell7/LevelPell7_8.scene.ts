import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** A tub with the plate on it and whoever sits in it. */
const tub = (letter: string, x: number, y: number) =>
  node(
    `btn${letter}`,
    { at: [x, y + 25], size: [164, 164] },
    sprite('', 'btn', { at: [0, -25] }, caption(letter, { fontSize: 44 })),
  );

export default levelScene(
  '放水啦，哪个澡盆最先满？',
  sprite('cup', 'cup', { at: [0, -60] }),
  node(
    'errorAnswers',
    {},
    tub('A', 0, 65),
    tub('C', -175, -115),
    tub('D', -195, -325),
    tub('E', 0, -325),
    tub('F', 195, -325),
  ),
  node('rightAnswer', {}, tub('B', 175, -115)),
);

export const texts: LevelTexts = {
  win: '只进不出，B盆先泡上啦',
  over: '盆里坐满了，水还没满',
  tips: ['顺着水管看，哪些路被堵住了？', '水只进不出的是B盆，它最先满，点它'],
  share: '水管弯弯绕绕，六只小动物等着泡澡！',
};
