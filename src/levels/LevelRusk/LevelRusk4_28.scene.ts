import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '吃蛋糕啦，先放下这台手机',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('grandma', 'grandma', { at: [0, -85] }),
  sprite('', 'table', { at: [0, -300] }),
  sprite('phone', 'phone', { at: [-160, -100] }),
  sprite('cake', 'cake', { at: [150, -110] }),
);

export const texts: LevelTexts = {
  win: '手机歇一歇，蛋糕归你啦！',
  over: '奶奶咳嗽一声：蛋糕可等不及啦',
  tips: ['现在是谁拿着手机？', '把你的手机平放在桌上，等一秒'],
  share: '奶奶烤了蛋糕，可有人一直不松手',
};
