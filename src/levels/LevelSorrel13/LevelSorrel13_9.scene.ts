import { drawing } from '../../engine/drawing.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Five rows of five; the black one is the second. */
const ball = (_: unknown, index: number) => {
  const at: [number, number] = [((index % 5) - 2) * 100, 205 - Math.floor(index / 5) * 100];
  return index === 1
    ? sprite('blackBt', 'round1', { at, in: 'ballArr' }, sprite('soot', 'round2'))
    : sprite(`ball${index}`, 'round1', { at, in: 'ballArr' });
};

export default levelScene(
  '别碰黑球，一笔连起所有白球',
  sprite('', 'table', { at: [0, -60] }),
  drawing('graphicsCom'),
  ...Array.from({ length: 25 }, ball),
  sprite('btSprite', 'reset', { at: [0, -340] }),
);

export const texts: LevelTexts = {
  win: '原来是颗脏兮兮的白球！',
  over: '有个小球在喊：还有我呢！',
  tips: ['黑球身上，怎么有一道白印子？', '来回擦黑球，擦白了再从角上一笔连完25个球'],
  share: '24个白球一笔连完？没那么简单！',
};
