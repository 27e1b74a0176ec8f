import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** In front of the frame, which comes after them. */
const sheet = (picture: string, x: number) => sprite('', picture, { at: [x, -300], depth: 1 });

export default levelScene(
  '狮子来取画像，帮它挂上！',
  sprite('', 'museum', { at: [0, -60] }),
  node(
    'graphs',
    {},
    sheet('graph_2', 0),
    sheet('graph_3', 190),
    sheet('graph_1', -190),
    sprite('lion', 'graph_4', { at: [-188, -55] }),
    sprite('frame', 'graph_5', { at: [85, 95] }),
    sprite('painter', 'graph_6', { at: [225, -107] }),
  ),
);

export const texts: LevelTexts = {
  win: '三张叠起来，威风凛凛！',
  over: '狮子梳好了鬃毛，就等着看画',
  tips: ['玻璃是透明的，一张不够怎么办？', '把三张玻璃画都拖进画框，叠在一起'],
  share: '三张奇怪的画，哪张才是狮子？',
};
