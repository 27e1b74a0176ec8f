import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const circle = (size: [number, number], y = 0) => sprite('', 'circle', { at: [0, y], active: false, size });
const star = (x: number, y: number) => sprite('', 'stars', { at: [x, y] }, circle([130, 128], -4));

export default levelScene(
  [word('', '点齐七颗'), word('text_1', '星星', circle([112, 76])), word('', '，就能许愿')],
  sprite('', 'camp', { at: [0, -60] }),
  sprite('wisher', 'wisher', { at: [128, -250] }),
  node('star', {}, star(-230, 225), star(-215, 80), star(-80, 50), star(-75, 180), star(60, 130), star(150, 215)),
);

export const texts: LevelTexts = {
  win: '第七颗，原来写在题目里！',
  over: '愿望先欠着，星星没凑齐',
  tips: ['图里数出六颗，还有哪儿没数？', '点完六颗，再点题目里的“星星”'],
  share: '数来数去只有六颗，第七颗在哪儿？',
};
