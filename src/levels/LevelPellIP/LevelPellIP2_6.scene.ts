import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '姐妹俩跟谁最要好？',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('wolf', 'wolf', { at: [-155, -130] }),
  sprite('wolf_2', 'wolf_2', { at: [155, -130] }),
  sprite('sheep', 'sheep', { at: [250, 362] }),
  sprite('lid', 'lid', { at: [0, -317] }),
);

export const texts: LevelTexts = {
  win: '奶酪送给最好的朋友！',
  over: '姐妹俩客气地笑笑：不太熟',
  tips: ['奶酪扎着蝴蝶结，谁最爱吃奶酪？', '点最上面那行字旁边的小老鼠'],
  share: '礼物扎好了蝴蝶结，猜猜送给谁？',
};
