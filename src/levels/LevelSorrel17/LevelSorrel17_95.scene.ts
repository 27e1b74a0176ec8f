import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '快把神灯里的精灵请出来！',
  sprite('hoard', 'hoard', { at: [0, -60] }),
  sprite('man', 'man', { at: [62, -204], anchor: [0.5, 0], active: false }),
  sprite('light', 'light', { at: [0, -222] }),
  node('checkNode', { at: [0, -215], size: [440, 230] }),
);

export const texts: LevelTexts = {
  win: '谁呀？人家刚睡着……',
  over: '灯里只传来一阵呼噜声',
  tips: ['神灯脏兮兮的，该怎么办？', '用手指来回擦神灯'],
  share: '这盏神灯里住着谁？',
};
