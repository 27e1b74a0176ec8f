import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const light = (picture: string, x: number, y: number) => sprite('', picture, { at: [x, y] });

export default levelScene(
  '地铁几点到外婆家？',
  sprite('', 'underground', { at: [0, -60] }),
  sprite('clock', 'clock', { at: [-64, 228] }),
  node('greenPoints', {}, light('point_1', -238, 120)),
  node('redPoints', {}, light('point_2', 120, 120), light('point_2', 40, -70), light('point_2', -90, -270)),
  sprite('role', 'role', { at: [194, -242] }),
  sprite('subway', 'subway', { at: [-80, 114] }),
);

export const texts: LevelTexts = {
  win: '点了三个点，三点到！',
  over: '外婆把饺子热了又热',
  tips: ['钟上看不出几点，那一路上有几个点？', '从离地铁最近的开始，依次点三个红点'],
  share: '外婆等着呢，地铁几点到？',
};
