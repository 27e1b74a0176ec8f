import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '灯太暗，写不了作业怎么办？',
  node(
    'mainLayer',
    {},
    sprite('room', 'room', { at: [-180, -60] }),
    sprite('lamp2', 'lamp2', { at: [-530, 296], anchor: [0.5, 1] }),
    sprite('lamp1', 'lamp1', { at: [-110, 296], anchor: [0.5, 1] }),
    sprite('boy', 'boy', { at: [-100, -60] }),
    sprite('desk', 'desk', { at: [-100, -215] }),
    sprite(
      'tv',
      'tv',
      { at: [185, -55] },
      sprite('hand1', 'hand1', { at: [-95, -10], active: false }),
      sprite('hand2', 'hand2', { at: [85, -10], active: false }),
    ),
    sprite('car', 'car', { at: [-205, -352] }),
    sprite('game', 'game', { at: [0, -365] }),
  ),
);

export const texts: LevelTexts = {
  win: '左边有盏亮灯，作业写完啦！',
  over: '他把7写成了1，看不清嘛',
  tips: ['左边的地板怎么亮亮的？', '把画面往右拖，找到左边那盏亮灯'],
  share: '屋里明明有盏亮灯，它在哪儿呢？',
};
