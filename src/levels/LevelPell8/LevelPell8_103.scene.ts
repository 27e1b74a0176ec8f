import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const light = (picture: string, x: number, y: number) => sprite('', picture, { at: [x, y] });

export default levelScene(
  '一盏盏红灯，怎么去外婆家？',
  sprite('', 'underground', { at: [0, -60] }),
  node('greenPoints', {}, light('point_1', -238, 120)),
  node('redPoints', {}, light('point_2', 120, 120), light('point_2', 40, -70), light('point_2', -90, -270)),
  sprite('role', 'role', { at: [194, -242] }),
  sprite('subway', 'subway', { at: [-80, 114] }),
);

export const texts: LevelTexts = {
  win: '外婆，我到啦！',
  over: '还有红灯亮着，地铁不敢开',
  tips: ['离地铁最近的红灯是哪一盏？', '顺着隧道，从最近的一盏开始，依次点三盏红灯'],
  share: '地铁遇上一路红灯，怎么开到外婆家？',
};
