import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太阳晒屁股了，叫醒他',
  sprite('', 'morning', { at: [0, -60] }),
  sprite('effects', 'effects', { at: [0, 195], active: false }),
  sprite('bed', 'bed', { at: [0, -100] }),
  sprite('boy', 'boy2', { at: [-40, -60] }),
  sprite('quilt', 'quilt', { at: [82, -77] }),
  sprite('sleep', 'sleep1', { at: [60, 62] }),
  sprite('clock', 'clock', { at: [-190, -345] }),
  sprite('firecrackers', 'firecrackers', { at: [0, -345] }),
  sprite('microphone', 'microphone', { at: [190, -345] }),
);

export const texts: LevelTexts = {
  win: '他被自己的呼噜声吵醒啦！',
  over: '闹钟看看他，也想再睡会儿',
  tips: ['屋里最吵的声音，是谁发出来的？', '把话筒拖到他嘴边，音箱会放大呼噜声'],
  share: '闹钟和鞭炮都叫不醒他，怎么办？',
};
