import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const buoy = (x: number) => sprite('buoy', 'buoy', { at: [x, -218], in: 'buoyArr' });

export default levelScene(
  '帮奶奶把车开过桥',
  sprite('valley', 'valley', { at: [0, -60] }),
  sprite('bridge', 'bridge', { at: [0, -215] }),
  sprite('car', 'car', { at: [-85, -74], anchor: [0.5, 0.2], rotation: -7 }),
  buoy(-180),
  buoy(0),
  buoy(180),
);

export const texts: LevelTexts = {
  win: '救生圈当轮胎，坐稳啦！',
  over: '突突突，颠得小狗汪汪叫',
  tips: ['后轮不见了，桥上有什么也是圆圆的？', '把一个救生圈拖到车的后轮那儿'],
  share: '少了一个轮子，奶奶怎么过桥？',
};
