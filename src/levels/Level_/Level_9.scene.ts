import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '密码忘了，怎么打开保险箱？',
  sprite('attic', 'attic', { at: [0, -60] }),
  sprite('box', 'box', { at: [0, -75] }),
  keypad('keys', { at: [-58, -62], scale: 0.9, longest: 10, takesBack: true, marksLine: true }),
  sprite('hole', 'hole', { at: [182, -62] }),
);

export const texts: LevelTexts = {
  win: '你的钥匙，正好配这把锁！',
  over: '保险箱只开玩笑，不开门',
  tips: ['锁孔等着一把钥匙，你没有吗？', '点屏幕右上角的那把钥匙'],
  share: '阁楼上的保险箱，谁也想不起密码',
};
